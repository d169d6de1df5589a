import { useCallback, useEffect, useReducer } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { mediaPlayerBridge } from './mediaPlayerBridge';

export enum MediaPlayerState {
  IDLE = 0,
  PLAYING = 1,
}

export enum MediaPlayerAudioOutput {
  EARPIECE = 0,
  SPEAKER = 1,
}

export interface MediaPlayerModuleState {
  mediaPlayerState: MediaPlayerState;
  audioOutput: MediaPlayerAudioOutput;
  /** The player has an address that this hook gave it and hasn't stopped since. */
  audioLoaded: boolean;
  isLooping: boolean;
}

type MediaPlayerAction =
  | { type: 'LOAD_AUDIO' | 'PAUSE_AUDIO' | 'STOP_AUDIO' | 'TOGGLE_SPEAKER' | 'IS_ERROR' }
  | { type: 'PLAY_AUDIO'; payload: boolean };

const initialState: MediaPlayerModuleState = {
  mediaPlayerState: MediaPlayerState.IDLE,
  audioOutput: MediaPlayerAudioOutput.EARPIECE,
  audioLoaded: false,
  isLooping: false,
};

export function mediaPlayerReducer(
  state: MediaPlayerModuleState,
  action: MediaPlayerAction,
): MediaPlayerModuleState {
  switch (action.type) {
    case 'LOAD_AUDIO':
      return { ...initialState, audioLoaded: true };
    case 'PLAY_AUDIO':
      return { ...state, mediaPlayerState: MediaPlayerState.PLAYING, isLooping: action.payload };
    case 'PAUSE_AUDIO':
      return { ...state, mediaPlayerState: MediaPlayerState.IDLE };
    case 'STOP_AUDIO':
    case 'IS_ERROR':
      return initialState;
    case 'TOGGLE_SPEAKER':
      return {
        ...state,
        audioOutput:
          state.audioOutput === MediaPlayerAudioOutput.SPEAKER
            ? MediaPlayerAudioOutput.EARPIECE
            : MediaPlayerAudioOutput.SPEAKER,
      };
    default:
      return state;
  }
}

/** Plays what the customer hears until an agent comes. The host's player is one for all: who stops it, stops it. */
export function useMediaPlayerModule({ audioUrl }: { audioUrl: string }) {
  const [state, dispatch] = useReducer(mediaPlayerReducer, initialState);

  const handleToggleSpeaker = useCallback((on: boolean) => {
    if (isAndroid()) mediaPlayerBridge.toggleSpeaker(on);
    dispatch({ type: 'TOGGLE_SPEAKER' });
  }, []);

  const handlePlayAudio = useCallback(
    (loop: boolean) => {
      if (audioUrl) {
        mediaPlayerBridge.loadAudio(audioUrl);
        dispatch({ type: 'LOAD_AUDIO' });
      } else {
        dispatch({ type: 'IS_ERROR' });
      }
      handleToggleSpeaker(false);
      mediaPlayerBridge.playAudio(loop);
      dispatch({ type: 'PLAY_AUDIO', payload: loop });
    },
    [audioUrl, handleToggleSpeaker],
  );

  const handlePauseAudio = useCallback(() => {
    mediaPlayerBridge.pauseAudio();
    dispatch({ type: 'PAUSE_AUDIO' });
  }, []);

  const handleStopAudio = useCallback(() => {
    mediaPlayerBridge.stopAudio();
    dispatch({ type: 'STOP_AUDIO' });
  }, []);

  const { audioLoaded } = state;
  useEffect(() => (audioLoaded ? handleStopAudio : undefined), [audioLoaded, handleStopAudio]);

  return { state, handlePlayAudio, handlePauseAudio, handleStopAudio, handleToggleSpeaker };
}
