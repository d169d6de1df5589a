import { PLAYER_SETTINGS } from './videoPlayerPage';

interface EmbeddedVideoPlayerProps {
  videoId: string;
}

const SETTINGS = new URLSearchParams(
  Object.entries(PLAYER_SETTINGS).map(([name, value]) => [name, String(value)]),
);

/** A browser frames the video site's own player, which cannot reach the page around it. */
export default function EmbeddedVideoPlayer({ videoId }: EmbeddedVideoPlayerProps) {
  return (
    <iframe
      src={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?${SETTINGS}`}
      allow="autoplay; fullscreen"
      title="Video"
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#000' }}
    />
  );
}
