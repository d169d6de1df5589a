/*
 * Draws a card with a photo above up to two short texts, the author and the caption. Card and
 * photo stretch by flex and have no height of their own, so the parent has to give one. If both
 * texts are missing or empty, just their padding remains below the photo.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { CuratedPhoto } from './detailsRequests';

/** A photo with its author and what it shows. The texts leave it the rest of the card. */
export const DestinationImageThumbnail = ({ imageUrl, photoBy, caption }: CuratedPhoto) => (
  <View style={styles.card}>
    <View style={styles.photo}>
      <ImageWithFallback source={{ uri: imageUrl }} resizeMode="cover" style={styles.fill} />
    </View>
    <View style={styles.texts}>
      {photoBy ? (
        <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
          {photoBy}
        </ZNKText>
      ) : null}
      {caption ? (
        <ZNKText variant="ui-tiny" numberOfLines={2}>
          {caption}
        </ZNKText>
      ) : null}
    </View>
  </View>
);

const { border, color, elevation, spacing } = appResources;
/**
 * Card and photo share it, as their upper corners have to match: the photo clips its picture
 * itself, while the card does not hide what overflows.
 */
const RADIUS = border.radius.default;
const styles = StyleSheet.create({
  card: {
    ...elevation.raised,
    flex: 1,
    borderRadius: RADIUS,
    backgroundColor: color.uiLightPrimary,
  },
  photo: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  fill: { width: '100%', height: '100%' },
  texts: { padding: spacing.xs },
});
