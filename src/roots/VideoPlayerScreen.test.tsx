import { renderScreen } from '@host/testing/render';
import { screen } from '@testing-library/react-native';
import { VideoPlayerScreen } from './VideoPlayerScreen';

jest.mock('@/view-description/EmbeddedVideoPlayer', () => ({
  __esModule: true,
  default: ({ videoId }: { videoId: string }) => `Playing ${videoId}`,
}));

test('plays the video of its route', async () => {
  renderScreen(VideoPlayerScreen, { params: { videoId: 'dQ4-x' } });
  await screen.findByLabelText('Back');
  expect(JSON.stringify(screen.toJSON())).toContain('Playing dQ4-x');
  expect(screen.queryByLabelText('Menu')).toBeNull();
});
