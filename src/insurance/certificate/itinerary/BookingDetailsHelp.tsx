/*
 * Shows a card of help rows once the host has said which of them a booking may have. On mounting,
 * the component asks two questions through `itineraryBridge` and draws nothing until both are
 * answered. The answers then decide which rows appear, and they go back to the host with every
 * toggle and every screen opened from here. The contact row doesn't depend on them; it shows
 * unless the caller passes children.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CertificateRow, RowList } from '@/insurance/certificate/CertificateRow';
import { CopyPill } from '@/insurance/certificate/details/CopyPill';
import { detailStyles } from '@/insurance/certificate/details/detailStyles';
import { Foldable } from '@/insurance/certificate/Foldable';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { HelpIcon } from '@/kits/common/pictures/HelpIcon';
import { ZNKCardView, ZNKHtmlText, ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { itineraryBridge, type OpenedItinerary } from './itineraryBridge';

/**
 * Only undefined `children` bring the contact row with its booking number. Passing null counts as
 * given and leaves that place empty.
 */
interface BookingDetailsHelpProps {
  itinerary: OpenedItinerary;
  bookingId?: string;
  /**
   * Takes the place of the default top margin and isn't added to it, so a caller who passes a
   * style sets its own distance.
   */
  style?: StyleProp<ViewStyle>;
  /** In place of the row that leads to contact us. */
  children?: ReactNode;
}

/** Which of its own ways to help the host has for a booking. */
interface OfferedHelp {
  isHelpCenterEnabled: boolean;
  isMessageCenterEnable: boolean;
}

/** The ways to help with a booking, folded away at first. Most of them lead to screens of the host. */
export function BookingDetailsHelp({
  itinerary,
  bookingId,
  style = styles.card,
  children,
}: BookingDetailsHelpProps) {
  // Undefined means that the host hasn't answered yet, which differs from an answer of two times
  // false: then the card is shown without those rows.
  const [offered, setOffered] = useState<OfferedHelp>();
  // An effect event may read `itinerary` without being a dependency of the effect. The host is
  // therefore asked once per mount, and a different itinerary passed later keeps the first
  // answers.
  const askHost = useEffectEvent(() => findOfferedHelp(itinerary));
  useEffect(() => {
    // Needs no catch, since `findOfferedHelp` turns every failure into an answer.
    askHost().then(setOffered);
  }, []);
  // One opener serves all rows; each press passes in the screen it wants to open.
  const open = useOpeningPress((openScreen: () => void) => openScreen());
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!offered) return null;

  // The fields of the answer bear the names that the bridge expects, so the record can be spread
  // into its calls as it is.
  const section = { itinerary, ...offered };
  return (
    <ZNKCardView style={[detailStyles.card, style]}>
      <Foldable
        header={
          <ZNKText style={styles.title}>{getText('itinerary_help_center_header_title')}</ZNKText>
        }
        headerStyle={styles.header}
        onToggle={(isExpanded) => itineraryBridge.tapAccordion({ ...section, isExpanded })}
      >
        <RowList>
          {offered.isHelpCenterEnabled && (
            <CertificateRow
              Icon={HelpIcon}
              title="itinerary_help_center_help_center_title"
              onPress={() => open(() => itineraryBridge.navigateToHelpCenter(section))}
            >
              <Subtitle text="itinerary_help_center_help_center_subtitle" />
            </CertificateRow>
          )}
          {offered.isMessageCenterEnable && (
            <CertificateRow
              Icon={ChatIcon}
              title="itinerary_help_center_send_message_title"
              onPress={() => open(() => itineraryBridge.navigateToSendMessage(section))}
            >
              <Subtitle text="itinerary_help_center_send_message_subtitle" />
            </CertificateRow>
          )}
          {children === undefined ? (
            <View>
              <CertificateRow
                Icon={HeadsetIcon}
                title="itinerary_help_center_contact_us_title"
                onPress={() => open(() => itineraryBridge.navigateToContactUs(section))}
              >
                <Subtitle text="itinerary_help_center_contact_us_subtitle" />
              </CertificateRow>
              <View style={styles.bookingId}>
                <CopyPill text={bookingId} onCopied={sayCopied} />
              </View>
            </View>
          ) : (
            children
          )}
        </RowList>
      </Foldable>
    </ZNKCardView>
  );
}

const Subtitle = ({ text }: { text: TextKey }) => (
  <ZNKHtmlText htmlText={getText(text)} addLineBreaks={false} style={styles.subtitle} />
);

/**
 * Asks both questions at once. If either fails, both count as false, even if the other was
 * answered with true: a host that can't tell costs the customer these two rows, but not the card.
 */
async function findOfferedHelp(itinerary: OpenedItinerary): Promise<OfferedHelp> {
  try {
    // The names on the left follow the order of the calls, not that of the type. Swapping one side
    // alone would exchange the two rows without a type error.
    const [isMessageCenterEnable, isHelpCenterEnabled] = await Promise.all([
      itineraryBridge.isSendMessageVisible(itinerary),
      itineraryBridge.isHelpCenterVisible(itinerary),
    ]);
    return { isMessageCenterEnable, isHelpCenterEnabled };
  } catch {
    return { isMessageCenterEnable: false, isHelpCenterEnabled: false };
  }
}

/**
 * Stands outside the component because it needs nothing from it; the pill gets the same function
 * on every render.
 */
const sayCopied = () =>
  ZNKSnackbarContainer.show({
    message: getText('itinerary_common_copy_to_clipboard'),
    variant: 'POSITIVE',
    position: 'bottom',
    duration: 3000,
  });

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { marginTop: spacing.m },
  title: typography.title2,
  header: { borderBottomWidth: border.width.thick, borderColor: color.uiLightNeutral },
  subtitle: { ...typography.uiTiny, color: color.uiDarkSecondary },
  bookingId: {
    flexDirection: 'row',
    paddingLeft: spacing.m + 24 + spacing.s,
    paddingRight: spacing.m,
    paddingBottom: spacing.m,
  },
});
