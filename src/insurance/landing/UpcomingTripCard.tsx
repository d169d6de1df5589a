/*
 * Draws one trip of the row as a pressable frame with an icon, two lines of text and a labelled
 * action. It keeps no state: the row decides the width and the place, and a press hands both the
 * item and that place back to it.
 */
import { StyleSheet } from 'react-native';
import { cardStart } from '@/kits/common/scroll/restAtCards';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ZNKImage } from '@/platform/ZNKImage';
import type { UpcomingTripItem } from './landingPageActions';
import { TripFrame } from './TripFrame';
import { SPACE_BETWEEN_CARD } from './tripCardSize';

interface UpcomingTripCardProps {
  item: UpcomingTripItem;
  /** The card's place in the row, from 0. */
  index: number;
  onPress: (item: UpcomingTripItem, index: number) => void;
  /**
   * In layout units, without the margins. It stands last in the style list, so it wins over a
   * width set before it.
   */
  cardWidth: number;
}

export const UpcomingTripCard = ({ item, index, onPress, cardWidth }: UpcomingTripCardProps) => (
  <TripFrame
    icon={<ZNKImage source={{ uri: item.productIcon }} resizeMode="contain" style={styles.icon} />}
    action={getText('ins_upcoming_trip_card_button_text')}
    onPress={() => onPress(item, index)}
    style={[styles.card, cardStart, { width: cardWidth }]}
  >
    <ZNKText variant="ui-small" numberOfLines={1}>
      {item.title}
    </ZNKText>
    <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1} style={styles.subtitle}>
      {item.subtitle}
    </ZNKText>
  </TripFrame>
);

/**
 * Half the gap on either side: two neighbours make up one whole SPACE_BETWEEN_CARD.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: SPACE_BETWEEN_CARD / 2 },
  icon: { width: 24, height: 24 },
  subtitle: { marginTop: appResources.spacing.xxs },
});
