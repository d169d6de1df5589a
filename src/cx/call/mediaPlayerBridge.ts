import { hostModule } from '@/platform/hostModules';

const player = () => hostModule('QVNMediaPlayer');

/** The host's one player, which every root shares. */
export const mediaPlayerBridge = {
  loadAudio: (url: string) => player().loadAudio(url),
  playAudio: (loop = false) => player().playAudio(loop),
  pauseAudio: () => player().pauseAudio(),
  stopAudio: () => player().stopAudio(),
  toggleSpeaker: (on: boolean) => player().toggleSpeaker(on),
};
