import { host, setPlatform } from '@host/testing/host';
import { act, renderHook } from '@testing-library/react-native';
import {
  MediaPlayerAudioOutput,
  MediaPlayerState,
  useMediaPlayerModule,
} from './useMediaPlayerModule';

const sounds = () => host.calls.map(({ method, args }) => [method, ...args]);

test.each`
  os           | audioUrl      | isLoaded | calls
  ${'android'} | ${'wait.mp3'} | ${true}  | ${[['loadAudio', 'wait.mp3'], ['toggleSpeaker', false], ['playAudio', true]]}
  ${'ios'}     | ${'wait.mp3'} | ${true}  | ${[['loadAudio', 'wait.mp3'], ['playAudio', true]]}
  ${'ios'}     | ${''}         | ${false} | ${[['playAudio', true]]}
`('plays "$audioUrl" on $os, and stops what it loaded', ({ os, audioUrl, isLoaded, calls }) => {
  setPlatform(os);
  const { result, unmount } = renderHook(() => useMediaPlayerModule({ audioUrl }));
  act(() => result.current.handlePlayAudio(true));
  expect(sounds()).toEqual(calls);
  expect(result.current.state).toMatchObject({
    audioLoaded: isLoaded,
    isLooping: true,
    mediaPlayerState: MediaPlayerState.PLAYING,
  });

  host.calls.length = 0;
  unmount();
  expect(sounds()).toEqual(isLoaded ? [['stopAudio']] : []);
});

test('an iPhone routes the sound by itself; only the record changes', () => {
  const { result } = renderHook(() => useMediaPlayerModule({ audioUrl: '' }));
  act(() => result.current.handleToggleSpeaker(true));
  expect(sounds()).toEqual([]);
  expect(result.current.state.audioOutput).toBe(MediaPlayerAudioOutput.SPEAKER);
});
