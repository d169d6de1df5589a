/*
 * Shows a video player that is driven from outside: the two buttons reach it through a ref, not
 * through props.
 */
import { useRef } from 'react';
import { ZNKButton } from '@/kits/znk';
import { InlineVideoPlayer } from '@/merchandising/widgets/InlineVideoPlayer';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { Sample } from '../Sample';

export default function InlineVideoPlayerSamples() {
  // Null until the player has mounted, hence the optional calls below, which then do nothing.
  const player = useRef<VideoPlayerHandle>(null);
  return (
    <Sample label="until it is played, its picture">
      <InlineVideoPlayer
        ref={player}
        url="/host/pictures/temple.webm"
        thumbnail="/host/pictures/temple.jpg"
        style={{ width: 320, height: 180 }}
      />
      <ZNKButton text="Play" variant="text" onPress={() => player.current?.play()} />
      <ZNKButton text="Stop" variant="text" onPress={() => player.current?.stop()} />
    </Sample>
  );
}
