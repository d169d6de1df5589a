/*
 * Lays a round video icon over the centre of its parent when the link type is one of the two video
 * types and the platform is not the web; otherwise it renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { VideoIcon } from '@/kits/common/pictures/VideoIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import type { LinkType } from '../MerchandisingSection';
import { BORDER_RADIUS_ROUNDED, ItemZIndexOrder } from './itemLayers';

/**
 * A missing link type counts as no video.
 */
const isVideoLink = (linkType?: LinkType) => linkType === 'VIDEO' || linkType === 'VIDEO_360';

/** On the picture of an item whose link opens a video. Web pages show none. */
export const VideoBadge = ({ linkType }: { linkType?: LinkType }) =>
  isVideoLink(linkType) && !isWeb() ? (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={styles.badge}>
        <VideoIcon accentColor={color.uiLightPrimary} />
      </View>
    </View>
  ) : null;

/**
 * Has to stay above the styles, which read these values as soon as the module loads.
 */
const { color, opacity, spacing } = appResources;

/**
 * The layer fills its parent and lets touches through, so the picture below stays pressable.
 */
const styles = StyleSheet.create({
  layer: {
    zIndex: ItemZIndexOrder.videoOverlay,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    padding: spacing.xs,
    borderWidth: 4,
    borderColor: color.uiLightPrimary,
    borderRadius: BORDER_RADIUS_ROUNDED,
    backgroundColor: opacity.seeThrough(color.uiDarkPrimary),
  },
});
