import { act, renderHook } from '@testing-library/react-native';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { useVideoTurns } from './useVideoTurns';

const TURN = 5000;

function openVideos() {
  const playing: string[] = [];
  const create = (name: string) => ({
    current: {
      play: () => {
        playing.push(name);
      },
      stop: () => {
        if (playing.includes(name)) playing.splice(playing.indexOf(name), 1);
      },
    } as VideoPlayerHandle | null,
  });
  const { result } = renderHook(() => useVideoTurns(TURN));
  const enter = (name: string) => {
    const video = create(name);
    result.current.enter(name, video);
    return video;
  };
  const after = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return playing.join();
  };
  return { ...result.current, enter, after };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('videos in view play one after the other, and never two at once', () => {
  const { enter, leave, after, noteStop, stopAll } = openVideos();
  const temple = enter('temple');
  enter('city');
  leave('a picture');
  expect(after(1)).toBe('temple');
  expect(after(TURN)).toBe('city');
  enter('bay');
  expect(after(1)).toBe('temple');
  expect([after(TURN), after(TURN), after(2 * TURN), after(TURN)]).toEqual([
    'city',
    'bay',
    'bay',
    '',
  ]);
  enter('island');
  expect(after(1)).toBe('temple');
  temple.current?.stop();
  noteStop('temple');
  enter('market');
  expect(after(1)).toBe('temple');
  stopAll();
  expect(after(TURN)).toBe('');
});

test('a video that other posts have replaced has no turn', () => {
  const { enter, after } = openVideos();
  const replaced = ['temple', 'city'].map(enter);
  after(1);
  for (const video of replaced) {
    video.current?.stop();
    video.current = null;
  }
  enter('bay');
  expect([after(1), after(TURN)]).toEqual(['bay', '']);
});
