import { type ComponentType, createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { NativeVideoPlayerProps } from './NativeVideoPlayer';
import { WidgetImage } from './WidgetImage';

interface ItemBackgroundLayerProps extends Pick<MerchandisingSectionItem, 'id' | 'itemDetail'> {
  backgroundImage?: string;
  /** Whether a shade lies over the picture. */
  overlay?: boolean;
  /** Plays the item's video on phones. Without it the picture is shown. */
  NativeVideoPlayer?: ComponentType<NativeVideoPlayerProps>;
  subscribeVideoRef?: NativeVideoPlayerProps['subscribe'];
  unsubscribeVideoRef?: NativeVideoPlayerProps['unsubscribe'];
}

/** The picture or the video of an item, behind everything else on its card. */
export function ItemBackgroundLayer({
  id,
  itemDetail,
  backgroundImage,
  overlay,
  NativeVideoPlayer,
  subscribeVideoRef,
  unsubscribeVideoRef,
}: ItemBackgroundLayerProps) {
  const Player = isWeb() ? WebVideoPlayer : NativeVideoPlayer;
  return (
    <View style={StyleSheet.absoluteFill}>
      {itemDetail?.videoUrl && Player ? (
        <Player
          id={id}
          videoUrl={itemDetail.videoUrl}
          thumbnailUrl={itemDetail.backgroundImage}
          subscribe={subscribeVideoRef}
          unsubscribe={unsubscribeVideoRef}
        />
      ) : (
        <WidgetImage src={backgroundImage} width="100%" height="100%" objectFit="cover" />
      )}
      {overlay && <View style={[StyleSheet.absoluteFill, styles.shade]} />}
    </View>
  );
}

/** The browser's own player. */
const WebVideoPlayer = ({ videoUrl, thumbnailUrl }: NativeVideoPlayerProps) =>
  createElement(
    'video',
    {
      muted: true,
      loop: true,
      playsInline: true,
      autoPlay: true,
      poster: thumbnailUrl,
      style: fill,
    },
    createElement('source', { src: videoUrl, type: 'video/mp4' }),
    'Your browser does not support the video tag.',
  );

const fill = { width: '100%', height: '100%', objectFit: 'cover' };

const styles = StyleSheet.create({
  shade: { backgroundColor: appResources.color.uiDarkPrimary, opacity: 0.25 },
});
