import type { CallParticipant, InAppCallRoom } from '@/platform/modules/QVNSendbirdCall';
import type { CallStatus } from './useMinimizedCall';

export interface InAppCallState {
  /** Null once the customer has hung up. */
  room: InAppCallRoom | null;
  statusCall: CallStatus;
  isSurveyTrayVisible: boolean;
  isConfirmationEndCallModalOpen: boolean;
}

export const initialInAppCallState: InAppCallState = {
  room: {
    id: '',
    localParticipant: { name: '', profileUrl: '', userId: '', isMute: false },
    remoteParticipants: [],
    audioDevice: 'SPEAKER',
  },
  statusCall: 'STANDBY',
  isSurveyTrayVisible: false,
  isConfirmationEndCallModalOpen: false,
};

/** The actions that always leave the same values. */
const fixedChanges = {
  EXIT_ROOM: { room: null, statusCall: 'END_CALL' },
  END_CALL: { statusCall: 'END_CALL' },
  USER_CONNECTED: { statusCall: 'CONNECTED' },
  USER_DISCONNECTED: { statusCall: 'DISCONNECTED' },
  USER_NETWORK_ISSUE: { statusCall: 'NETWORK_ISSUE' },
  OPEN_SURVEY_TRAY: { isSurveyTrayVisible: true },
  CLOSE_SURVEY_TRAY: { isSurveyTrayVisible: false },
  OPEN_CONFIRMATION_END_CALL_TRAY: { isConfirmationEndCallModalOpen: true },
  CLOSE_CONFIRMATION_END_CALL_TRAY: { isConfirmationEndCallModalOpen: false },
} satisfies Record<string, Partial<InAppCallState>>;

/** The actions on the room that always leave the same values. */
const roomChanges = {
  ENABLE_SPEAKER_AUDIO_DEVICE: () => ({ audioDevice: 'SPEAKER' }),
  DISABLE_SPEAKER_AUDIO_DEVICE: () => ({ audioDevice: 'EARPIECE' }),
  ENABLE_MICROPHONE: ({ localParticipant }) => ({
    localParticipant: { ...localParticipant, isMute: false },
  }),
  DISABLE_MICROPHONE: ({ localParticipant }) => ({
    localParticipant: { ...localParticipant, isMute: true },
  }),
} satisfies Record<string, (room: InAppCallRoom) => Partial<InAppCallRoom>>;

export type InAppCallAction =
  | { type: keyof typeof fixedChanges | keyof typeof roomChanges }
  | { type: 'ADD_ROOM'; payload: InAppCallRoom }
  | { type: 'ADD_REMOTE_PARTICIPANT'; payload: CallParticipant }
  | { type: 'SET_REMOTE_PARTICIPANT'; payload: CallParticipant[] };

const changeRoom = (
  state: InAppCallState,
  change: (room: InAppCallRoom) => Partial<InAppCallRoom>,
) => (state.room ? { ...state, room: { ...state.room, ...change(state.room) } } : state);

export function inAppCallReducer(state: InAppCallState, action: InAppCallAction): InAppCallState {
  switch (action.type) {
    case 'ADD_ROOM':
      return { ...state, room: action.payload, statusCall: 'CONNECTED' };
    case 'ADD_REMOTE_PARTICIPANT':
      return changeRoom(state, ({ remoteParticipants }) => {
        const { userId } = action.payload;
        // The host may list somebody who is there and also tell that they came.
        const isListed = userId && remoteParticipants.some((present) => present.userId === userId);
        return isListed ? {} : { remoteParticipants: [...remoteParticipants, action.payload] };
      });
    case 'SET_REMOTE_PARTICIPANT':
      return changeRoom(state, () => ({ remoteParticipants: action.payload }));
  }
  if (action.type in roomChanges) {
    return changeRoom(state, roomChanges[action.type as keyof typeof roomChanges]);
  }
  return { ...state, ...fixedChanges[action.type as keyof typeof fixedChanges] };
}
