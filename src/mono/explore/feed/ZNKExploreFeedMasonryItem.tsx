import { useMemo, useRef } from 'react';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { isRecord } from '@/platform/isRecord';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';
import { useVintrelRoot } from '@/shared/embedded/useVintrelRoot';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import { dropNulls } from '@/shared/services/dropNulls';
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
  // The host gets its record back as it came, so what is drawn is a copy.
  const [record, item] = useMemo(() => {
    const text = typeof given === 'string' ? given : JSON.stringify(given);
    const copy = readItem(text);
    dropNulls(copy);
    return [readItem(text), copy];
  }, [given]);
  const autoplay = useAutoplay();
  const video = useRef<VideoPlayerHandle>(null);
  const answerWith = (act: () => void) => ({
    action() {
      act();
      return record;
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
      onItemPressed={({ deeplink }) =>
        vintrelEventNotifier.onNotify(rootTag, item.id, 'onItemPressed', { ...record, deeplink })
      }
    />
  );
}

function readItem(text = ''): ExploreFeedItem | undefined {
  try {
    const item: unknown = JSON.parse(text);
    return isRecord(item) ? (item as unknown as ExploreFeedItem) : undefined;
  } catch {
    return undefined;
  }
}
