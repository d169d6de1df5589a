import { useMemo, useRef } from 'react';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';
import { useVintrelRoot } from '@/shared/embedded/useVintrelRoot';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import { ExploreFeedItemView } from '../components/ExploreFeedItemView';
import { useAutoplay } from '../components/useAutoplay';
import type { ExploreFeedItem } from '../exploreItems';

interface ZNKExploreFeedMasonryItemProps {
  rootTag: number;
  /** Android hands it over as JSON. */
  item?: ExploreFeedItem | string;
  mode?: string;
}

/** One post of the feed, inside a list of the host. */
export function ZNKExploreFeedMasonryItem({
  rootTag,
  item: given,
  mode = 'LIGHT',
}: ZNKExploreFeedMasonryItemProps) {
  useVintrelRoot(rootTag);
  const item = useMemo(() => readItem(given), [given]);
  const autoplay = useAutoplay();
  const video = useRef<VideoPlayerHandle>(null);
  const answerWith = (act: () => void) => ({
    action() {
      act();
      return item;
    },
  });
  useVintrelNativeCall(rootTag, {
    playVideo: answerWith(() => video.current?.play()),
    stopVideo: answerWith(() => video.current?.stop()),
  });

  if (!item) return null;
  return (
    <ExploreFeedItemView
      // The host may put another post into the same place of its list.
      key={item.id}
      item={item}
      mode={mode}
      autoplay={autoplay}
      videoItemRef={video}
      onItemPressed={(pressed) =>
        vintrelEventNotifier.onNotify(rootTag, item.id, 'onItemPressed', pressed)
      }
    />
  );
}

function readItem(item?: ExploreFeedItem | string): ExploreFeedItem | undefined {
  if (typeof item !== 'string') return item;
  try {
    return JSON.parse(item) ?? undefined;
  } catch {
    return undefined;
  }
}
