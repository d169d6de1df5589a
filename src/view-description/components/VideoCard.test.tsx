import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { AppComponentMap } from '../appComponentMap';
import { DefaultComponentMap } from '../defaultComponentMap';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const playRequests = jest.fn();

test.each([
  ['https://www.youtube.com/watch?v=lake-1&t=30s', 'lake-1'],
  ['https://www.youtube.com/watch?list=bali&v=lake-1#comments', 'lake-1'],
  ['list=bali&v=lake-1', 'lake-1'],
  ['https://youtu.be/lake-1', ''],
])('%s shows the video "%s"', (videoUrl, videoId) => {
  const { Video } = DefaultComponentMap;
  render(<Video videoUrl={videoUrl} title="The lake" onPlayRequest={playRequests} />);
  fireEvent.press(screen.getByRole('button', { name: /The lake/ }));
  expect(playRequests).toHaveBeenLastCalledWith(videoId);
});

test('the app plays a video on a page of its own, until that is closed', () => {
  jest.useFakeTimers();
  const videoUrl = 'https://www.youtube.com/watch?v=lake-1';
  const data = [{ id: 'film', componentName: 'Video', videoUrl }];
  render(<ViewDescription componentByName={AppComponentMap} data={data} />);
  expect(screen.queryByTestId('embedded-video-player')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Play video' }));
  const page = screen.getByTestId('embedded-video-player').props.source;
  expect(page.html).toContain('"lake-1"');
  // The site refuses pages without an address, and could read the cookies of our own.
  expect(new URL(page.baseUrl).hostname).not.toMatch(/quorvanta\.com$/);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByTestId('embedded-video-player')).toBeNull();
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});
