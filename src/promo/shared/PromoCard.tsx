import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { CdnImage } from '@/shared/images/CdnImage';
import { PICTURE_RATIO } from './PromoHeaderPicture';
import { type PromoPeriodLabel, toLink } from './promoUtils';

export type TrackPromo = (urlPath: string, promoId: string) => void;

interface PromoCardProps {
  promoId: string;
  imageUrl?: string;
  promoPeriodLabel: PromoPeriodLabel;
  /** Nothing is said of a smallest purchase where this is empty. */
  minimumTransactionLabel?: string;
  /** Opens the promotion, with or without the scheme of the app's links. */
  urlPath?: string;
  /** In points, or as a share of the window. */
  width?: number | `${number}%`;
  /** Hears of the press, before the promotion opens. */
  onTrack?: TrackPromo;
}

/** A promotion in a list: its picture, when it holds and from which purchase on. */
export function PromoCard({
  promoId,
  imageUrl,
  promoPeriodLabel,
  minimumTransactionLabel,
  urlPath,
  width = '100%',
  onTrack,
}: PromoCardProps) {
  const window = useWindowDimensions();
  const cardWidth =
    typeof width === 'number'
      ? width
      : (window.width * Number.parseFloat(width)) / 100 - 2 * spacing.s;

  const open = useOneAtATime(async () => {
    if (!urlPath) return;
    onTrack?.(urlPath, promoId);
    deepLinkOpener.openURL(toLink(urlPath));
    await untilOpened();
  });

  if (!imageUrl) return null;
  return (
    <PressArea
      accessibilityRole="link"
      disabled={!urlPath}
      onPress={open}
      style={[styles.card, { width: cardWidth }]}
    >
      <CdnImage
        source={{ uri: imageUrl }}
        style={[styles.picture, { width: cardWidth, height: cardWidth * PICTURE_RATIO }]}
      />
      <View style={styles.texts}>
        <View style={styles.column}>
          <Caption text={getText('promo_card_promo_period')} />
          <ZNKText variant="ui-tiny" ink={promoPeriodLabel.ink} style={styles.value}>
            {promoPeriodLabel.label}
          </ZNKText>
        </View>
        {minimumTransactionLabel ? (
          <View style={styles.column}>
            <Caption text={getText('promo_card_min_transaction')} />
            <ZNKText variant="ui-tiny" style={styles.value}>
              {minimumTransactionLabel}
            </ZNKText>
          </View>
        ) : null}
      </View>
    </PressArea>
  );
}

const Caption = ({ text }: { text: string }) => (
  <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1} style={styles.value}>
    {text}
  </ZNKText>
);

const { color, spacing } = appResources;
const RADIUS = 10;

const styles = StyleSheet.create({
  card: {
    margin: spacing.s,
    marginBottom: 0,
    borderRadius: RADIUS,
    backgroundColor: color.uiLightPrimary,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  picture: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  texts: { flexDirection: 'row', justifyContent: 'space-between', padding: spacing.s },
  column: { width: '45%' },
  value: { fontSize: 12, fontWeight: 'bold' },
});
