import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, elevation, spacing, typography } = appResources;

interface SectionButtonProps {
  /** Where it leads. */
  to: 'below' | 'above';
  /** Letting go of the page now does what the button does. */
  isPulling: boolean;
  onPress: () => void;
}

/** Moves between the two sections of a split page, as pulling does. */
export function SectionButton({ to, isPulling, onPress }: SectionButtonProps) {
  const { Icon, ink, keys, styles } = looks[to];
  const key = isPulling ? keys.pulling : keys.resting;
  return (
    <View style={styles.row}>
      <ZNKTouchableWrapper smartKey={key} isFeedbackEnabled={to === 'below'} onPress={onPress}>
        <View style={styles.button}>
          <Icon width={16} height={16} accentColor={ink} />
          <ZNKText style={[styles.text, { color: ink }]}>{getText(key)}</ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </View>
  );
}

const button = { flexDirection: 'row', alignItems: 'center', minHeight: 48 } as const;
const text = { flexShrink: 1, marginLeft: spacing.xs };

const looks = {
  below: {
    Icon: ChevronDownIcon,
    ink: color.uiLightPrimary,
    keys: {
      resting: 'trip_booking_form_see_below_view',
      pulling: 'trip_booking_form_release_to_see_below_view',
    },
    styles: StyleSheet.create({
      row: { alignItems: 'center', padding: spacing.m },
      button: {
        ...button,
        ...elevation.raised,
        paddingHorizontal: spacing.l,
        borderRadius: 50,
        backgroundColor: color.uiBluePrimary,
      },
      text: { ...typography.title3, ...text },
    }),
  },
  above: {
    Icon: ChevronUpIcon,
    ink: color.uiDarkSecondary,
    keys: {
      resting: 'trip_booking_form_see_above_view',
      pulling: 'trip_booking_form_release_to_see_above_view',
    },
    styles: StyleSheet.create({
      row: { alignItems: 'center', paddingHorizontal: spacing.m },
      button,
      text: { ...typography.uiTiny, ...text },
    }),
  },
} as const;
