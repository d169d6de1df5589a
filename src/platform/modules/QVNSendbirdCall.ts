/** Someone in a voice room. */
export interface CallParticipant {
  userId: string;
  [field: string]: unknown;
}

/** The voice room that the host has entered. */
export interface InAppCallRoom {
  id: string;
  localParticipant: { name: string; profileUrl: string; userId: string; isMute: boolean };
  /** Whoever else is in the room; one with another user id is an agent. */
  remoteParticipants: CallParticipant[];
  audioDevice: 'EARPIECE' | 'SPEAKER';
}

/** Voice calls over the internet. What happens in a room comes as device events. */
export interface QVNSendbirdCall {
  isCallModuleAvailable(): Promise<boolean>;
  /** Opens the screen from which the host loads what it needs for calls. */
  redirectToDownloadScreen(): void;
  reInitiateGroupCallService(): Promise<unknown>;
  /** Without an id no room was made. */
  createRoom(): Promise<{ id?: string }>;
  enterRoom(roomId: string): Promise<InAppCallRoom>;
  exitRoom(roomId: string): Promise<unknown>;
  deleteRoom(roomId: string): Promise<unknown>;
  /** Takes the state that the microphone leaves. */
  handleMute(roomId: string, isMute: boolean): Promise<unknown>;
  /** Takes the device that the sound leaves. */
  setAudio(roomId: string, audioDevice: InAppCallRoom['audioDevice']): void;
}
