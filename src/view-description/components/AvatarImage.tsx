import { type ImageStyle, StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CdnImage, type CdnImageProps } from '@/shared/images/CdnImage';
import { frameStyle, useFittedSize } from './useFittedSize';

interface AvatarImageProps
  extends Omit<CdnImageProps, 'source' | 'style' | 'id'>,
    Pick<NodeProps, 'id' | 'style' | 'children'> {
  imageUrl?: string;
  /** A small round picture in the corner. */
  badgeUrl?: string;
}

/** A round picture of somebody. */
export function AvatarImage({ imageUrl, badgeUrl, style, children, ...picture }: AvatarImageProps) {
  const { size, onLayout } = useFittedSize(imageUrl, { isFollowing: true });
  const { container } = style;
  const pictureSize = size ?? { width: container?.width, height: container?.height };
  return (
    <View style={[container, surroundings]}>
      <View style={[withoutMargins(container), frameStyle]} onLayout={onLayout}>
        <View style={styles.centre}>
          <CdnImage
            {...picture}
            source={imageUrl ? { uri: imageUrl } : undefined}
            style={pictureSize as ImageStyle}
          />
        </View>
      </View>
      {badgeUrl ? <CdnImage source={{ uri: badgeUrl }} style={styles.badge} /> : null}
    </View>
  );
}

/** Round corners would cut the badge. */
const surroundings = { borderRadius: 0 };

/** They count once, around the whole. */
const withoutMargins = (style: object = {}) =>
  Object.fromEntries(Object.entries(style).filter(([name]) => !name.startsWith('margin')));

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20, borderRadius: 20 },
});

const defaultStyles = StyleSheet.create({
  container: {
    width: 48,
    height: 48,
    borderRadius: 48,
    overflow: 'hidden',
    marginVertical: R.spacing.xs,
  },
});

export default withStyleProvider({ defaultStyles })(AvatarImage);
