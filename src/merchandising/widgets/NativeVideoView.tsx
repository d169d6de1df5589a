import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostModule } from '@/platform/hostModules';
import { getViewTag, type NativeViewInstance, nativeView } from '@/platform/nativeView';

/** How whoever shows a video lets it run. */
export interface VideoPlayerHandle {
  play: () => void;
  stop: () => void;
}

interface HostVideoProps {
  style?: StyleProp<ViewStyle>;
  /** The host has begun to load the video. */
  onVideoStartLoading?: () => void;
  /** The first picture can be seen. */
  onVideoReady?: () => void;
}

interface NativeVideoViewProps extends HostVideoProps {
  url: string;
  ref?: Ref<VideoPlayerHandle>;
}

/** A video that the host plays, again and again until it is stopped. */
export function NativeVideoView({ url, ref, ...rest }: NativeVideoViewProps) {
  const view = useRef<NativeViewInstance>(null);
  useImperativeHandle(ref, () => ({
    play: () => hostModule('VideoPlayerModule').playRepeat(getViewTag(view.current), url),
    stop: () => hostModule('VideoPlayerModule').stop(getViewTag(view.current)),
  }));
  const VideoPlayer = nativeView<HostVideoProps>('VideoPlayer');
  return <VideoPlayer {...rest} ref={view} />;
}
