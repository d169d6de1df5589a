/*
 * Draws one country as a picture with its name, and its first parent if there is one, on a shade
 * at the bottom edge.
 */
import { StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { VacationLandingCountry } from './fetchLandingContent';

export const CARD_WIDTH = 180;
/**
 * Also the height of the randomizer's window and the distance between two cards on its strip. A
 * margin around the card would bring it to rest out of place.
 */
export const CARD_HEIGHT = 240;

interface RandomizerCardProps {
  country: VacationLandingCountry;
}

/**
 * A country without parents, or with an empty list of them, simply has no line above its name.
 */
export const RandomizerCard = ({
  country: { name, imageUrl, geoParents: [parent] = [] },
}: RandomizerCardProps) => (
  <View style={styles.card}>
    <ImageWithFallback source={{ uri: imageUrl }} resizeMode="cover" style={styles.card} />
    <View style={styles.texts}>
      <GradientFill towards="bottom" stops={shade} />
      {parent && (
        <ZNKText variant="caption-micro" ink="white" numberOfLines={1}>
          {parent.name}
        </ZNKText>
      )}
      <ZNKText variant="title-3" ink="white" numberOfLines={2}>
        {name}
      </ZNKText>
    </View>
  </View>
);

const { color, spacing } = appResources;
/**
 * Darkens towards the bottom, so that white text stays legible on a bright picture.
 */
const shade = [
  { at: 0, color: color.uiDarkPrimary, opacity: 0 },
  { at: 1, color: color.uiDarkPrimary, opacity: 0.7 },
];

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, height: CARD_HEIGHT },
  texts: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: 2,
    paddingTop: spacing.l,
    padding: spacing.s,
  },
});
