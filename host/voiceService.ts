import type { QVNMediaPlayer } from '@/platform/modules/QVNMediaPlayer';
import type { CallParticipant, QVNSendbirdCall } from '@/platform/modules/QVNSendbirdCall';
import type { EmitEvent } from './standInHost';

export type VoiceEvent =
  'agentEnters' | 'agentLeaves' | 'connectionLost' | 'connectionRegained' | 'connectionFailed';

const agent: CallParticipant = { userId: 'agent-204', name: 'Dewi' };

/** What can happen to a customer in a voice room. */
const events: Record<VoiceEvent, Parameters<EmitEvent>> = {
  agentEnters: ['onRemoteParticipantEntered', agent],
  agentLeaves: ['onRemoteParticipantExited', agent],
  connectionLost: ['onLocalParticipantDisconnected'],
  connectionRegained: ['onLocalParticipantReconnected'],
  connectionFailed: ['onError'],
};

/** How a call goes by itself: what happens after how many seconds in the room. */
const courses: Record<string, [second: number, event: VoiceEvent][]> = {
  answered: [[8, 'agentEnters']],
  waiting: [],
  reconnecting: [
    [5, 'agentEnters'],
    [10, 'connectionLost'],
    [16, 'connectionRegained'],
  ],
  failing: [
    [5, 'agentEnters'],
    [10, 'connectionLost'],
    [16, 'connectionFailed'],
  ],
  ended: [
    [5, 'agentEnters'],
    [15, 'agentLeaves'],
  ],
};

/**
 * Stands in for the voice service behind the phone application. Nothing happens in a room by itself until
 * `follow` has told how calls go.
 */
export function createVoiceService(emit: EmitEvent) {
  let course = 'waiting';
  let roomCount = 0;
  let timers: ReturnType<typeof setTimeout>[] = [];

  /** Lets something happen now. */
  const tell = (event: VoiceEvent) => emit(...events[event]);

  function stop(): void {
    timers.forEach(clearTimeout);
    timers = [];
  }

  const calls: QVNSendbirdCall = {
    isCallModuleAvailable: async () => course !== 'unavailable',
    redirectToDownloadScreen() {},
    reInitiateGroupCallService: async () => {},
    async createRoom() {
      if (course === 'refused') return {};
      roomCount += 1;
      return { id: `room-${roomCount}` };
    },
    async enterRoom(id) {
      stop();
      timers = (courses[course] ?? []).map(([second, event]) =>
        setTimeout(tell, second * 1000, event),
      );
      return {
        id,
        localParticipant: {
          name: 'Ayu Lestari',
          profileUrl: '',
          userId: '48210377',
          isMute: false,
        },
        remoteParticipants: [],
        audioDevice: 'EARPIECE',
      };
    },
    exitRoom: async () => stop(),
    deleteRoom: async () => {},
    handleMute: async () => {},
    setAudio() {},
  };
  const player: QVNMediaPlayer = {
    loadAudio() {},
    playAudio() {},
    pauseAudio() {},
    stopAudio() {},
    toggleSpeaker() {},
  };

  return {
    modules: { QVNSendbirdCall: calls, QVNMediaPlayer: player },
    tell,
    /** From the next call on. Besides the courses there are "unavailable" and "refused". */
    follow(nextCourse: string): void {
      course = nextCourse;
    },
  };
}

export type VoiceService = ReturnType<typeof createVoiceService>;
