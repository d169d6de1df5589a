import { hostModule } from '@/platform/hostModules';
import type { InAppCallRoom } from '@/platform/modules/QVNSendbirdCall';

const callModule = () => hostModule('QVNSendbirdCall');

/** Voice calls, as the host's call module makes them. */
export const inAppCallBridge = {
  /** The host signs in to the voice service by itself. */
  authenticate: async (): Promise<boolean> => true,
  createRoom: () => callModule().createRoom(),
  enterRoom: (roomId: string) => callModule().enterRoom(roomId),
  exitRoom: (roomId: string) => callModule().exitRoom(roomId),
  deleteRoom: (roomId: string) => callModule().deleteRoom(roomId),
  /** Takes the state that the microphone leaves. */
  handleMute: (roomId: string, isMute: boolean) => callModule().handleMute(roomId, isMute),
  /** Takes the device that the sound leaves. */
  setAudioDevice: ({ id, audioDevice }: Pick<InAppCallRoom, 'id' | 'audioDevice'>) =>
    callModule().setAudio(id, audioDevice),
  isCallModuleAvailable: () => callModule().isCallModuleAvailable(),
  redirectToDownloadScreen: () => callModule().redirectToDownloadScreen(),
  reInitiateGroupCallService: () => callModule().reInitiateGroupCallService(),
  setProximityMonitoring: async (_on: boolean): Promise<void> => {
    throw new Error('Not Implemented Yet');
  },
};
