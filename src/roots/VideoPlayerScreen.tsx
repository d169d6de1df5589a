import type { CompatNavigation } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import EmbeddedVideoPlayer from '@/view-description/EmbeddedVideoPlayer';

interface VideoPlayerProps {
  navigation: CompatNavigation;
}

/** Plays the video whose id is the route's `videoId`. */
function VideoPlayer({ navigation }: VideoPlayerProps) {
  return <EmbeddedVideoPlayer videoId={navigation.getParam<string>('videoId')} />;
}

VideoPlayer.navigationOptions = { title: '', headerRight: null };

export const VideoPlayerScreen = wrapScreen(VideoPlayer);
