import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { appendQueryString } from '@/shared/links/queryStringUtil';
import { ExploreFeedTracker } from '../exploreFeedTracking';
import type { ExploreFeedItem } from '../exploreItems';
import { type CardMode, ExploreFeedCard } from './ExploreFeedCard';
import type { Autoplay } from './useAutoplay';

/** Milliseconds in which a second press counts as a part of the first. */
const PRESS_PAUSE = 800;

/** The share of a post that must be in view. */
const SEEN_SHARE = 0.9;

interface ExploreFeedItemViewProps {
  item: ExploreFeedItem;
  /** Of the list or root around, which reads it once with `useAutoplay`. */
  autoplay: Autoplay;
  mode?: CardMode;
  /** Told of a press before the post opens, with the link that opens. */
  onItemPressed?: (item: ExploreFeedItem) => void;
  /** With the milliseconds that the post was in view, once it leaves. */
  onVisibilityChanged?: (
    isVisible: boolean,
    item: ExploreFeedItem,
    duration: number,
    video: RefObject<VideoPlayerHandle | null>,
  ) => void;
  /** Whether nothing may play or be reported as seen just now. */
  shouldPauseVideo?: boolean;
  /** Gets the player of a post with a video. */
  videoItemRef?: Ref<VideoPlayerHandle>;
}

/** A post in a list of explore: reports that it was seen, plays its video, and opens. */
export function ExploreFeedItemView({
  item,
  autoplay,
  mode = 'DARK',
  onItemPressed,
  onVisibilityChanged,
  shouldPauseVideo = false,
  videoItemRef,
}: ExploreFeedItemViewProps) {
  const size = useMediaSize(item.mediaRatio);
  const video = useRef<VideoPlayerHandle>(null);
  useImperativeHandle(videoItemRef, () => video.current as VideoPlayerHandle, []);

  const mayPlay = autoplay.isOn && item.media?.type === 'VIDEO';
  const playsAlone = mayPlay && autoplay.turn === undefined;

  const view = useRef({ isVisible: false, seenSince: 0, lastPress: 0 }).current;
  const changeVisibility = (isVisible: boolean) => {
    if (isVisible === view.isVisible) return;
    view.isVisible = isVisible;
    if (isVisible && shouldPauseVideo) return;
    if (isVisible) {
      view.seenSince = Date.now();
      if (playsAlone) video.current?.play();
      onVisibilityChanged?.(true, item, 0, video);
    } else if (view.seenSince) {
      if (mayPlay) video.current?.stop();
      onVisibilityChanged?.(false, item, Date.now() - view.seenSince, video);
      view.seenSince = 0;
    }
  };

  // The remote setting may be read only when the post is in view already.
  useEffect(() => {
    if (playsAlone && view.seenSince) video.current?.play();
  }, [playsAlone, view]);

  const open = () => {
    const isRepeated = Date.now() - view.lastPress < PRESS_PAUSE;
    view.lastPress = Date.now();
    if (isRepeated) return;
    ExploreFeedTracker.generateVisitId();
    const deeplink = appendQueryString(item.deeplink, {
      external_VisitId: ExploreFeedTracker.getVisitId(),
      section: 'explore-feed-feed',
    });
    onItemPressed?.({ ...item, deeplink });
    deepLinkOpener.openURL(deeplink);
    if (mayPlay) video.current?.stop();
  };

  return (
    <VisibilityMonitor threshold={SEEN_SHARE} onVisibilityChange={changeVisibility}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={[item.title, item.author?.name].filter(Boolean).join(', ')}
        onPress={open}
      >
        <ExploreFeedCard item={item} mode={mode} size={size} videoRef={video} />
      </PressArea>
    </VisibilityMonitor>
  );
}

/** Half of the screen less the room beside it, and as high as the post wants it. */
function useMediaSize(mediaRatio = '3:4') {
  const width = useWindowDimensions().width / 2 - 2 * appResources.spacing.xs;
  const [across, down] = mediaRatio.split(':').map(Number);
  return { width, height: (width / across) * down };
}
