/** The one player of the host, for sound that screens play by themselves. */
export interface QVNMediaPlayer {
  loadAudio(url: string): void;
  playAudio(loop: boolean): void;
  pauseAudio(): void;
  stopAudio(): void;
  /** False plays through the earpiece. */
  toggleSpeaker(on: boolean): void;
}
