import { act, renderHook } from '@testing-library/react-native';
import { useVideoTurns } from './useVideoTurns';

const TURN = 5000;

function openVideos() {
  const playing: string[] = [];
  const create = (name: string) => ({
    play: () => {
      playing.push(name);
    },
    stop: () => {
      if (playing.includes(name)) playing.splice(playing.indexOf(name), 1);
    },
  });
  const { result } = renderHook(() => useVideoTurns(TURN));
  const enter = (name: string) => result.current.enter(name, create(name));
  const after = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return playing.join();
  };
  return { ...result.current, enter, after };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('videos in view play one after the other, and never two at once', () => {
  const { enter, leave, after, stopAll } = openVideos();
  enter('temple');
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
  stopAll();
  expect(after(TURN)).toBe('');
});
