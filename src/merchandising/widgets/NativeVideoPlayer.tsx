import { useEffect, useRef } from 'react';
import type { Numeric } from '../MerchandisingSection';
import { InlineVideoPlayer } from './InlineVideoPlayer';
import type { VideoPlayerHandle } from './NativeVideoView';

export interface NativeVideoPlayerProps {
  /** Of the item that shows the video. */
  id?: Numeric;
  videoUrl: string;
  thumbnailUrl?: string;
  /** Hands the player to a widget that starts and stops its videos. */
  subscribe?: (id: Numeric, player: VideoPlayerHandle) => void;
  unsubscribe?: (id: Numeric) => void;
}

/** The video of an item, which its widget plays. */
export function NativeVideoPlayer({
  id,
  videoUrl,
  thumbnailUrl,
  subscribe,
  unsubscribe,
}: NativeVideoPlayerProps) {
  const player = useRef<VideoPlayerHandle>(null);
  useEffect(() => {
    if (id === undefined || !subscribe || !unsubscribe) return;
    const timer = setTimeout(() => player.current && subscribe(id, player.current));
    return () => {
      clearTimeout(timer);
      unsubscribe(id);
    };
  }, [id, subscribe, unsubscribe]);
  return (
    <InlineVideoPlayer
      ref={player}
      url={videoUrl}
      thumbnail={thumbnailUrl}
      style={{ width: '100%', height: '100%' }}
    />
  );
}
