import { useState } from 'react';
import type { MerchandisingSectionItem, Numeric } from '../MerchandisingSection';
import type { VideoPlayerHandle } from './NativeVideoView';

/** Plays the videos of the cards that are in view, and stops them when they leave. */
export function useCardVideos() {
  const [videos] = useState(() => {
    const players = new Map<Numeric, VideoPlayerHandle>();
    let idsInView = new Set<Numeric | undefined>();
    return {
      /** Takes the player of a card, which may come when the card is in view already. */
      subscribe(id: Numeric, player: VideoPlayerHandle) {
        players.set(id, player);
        if (idsInView.has(id)) player.play();
      },
      unsubscribe(id: Numeric) {
        players.delete(id);
      },
      playOnly(inView: MerchandisingSectionItem[]) {
        const before = idsInView;
        idsInView = new Set(inView.map(({ id }) => id));
        for (const [id, player] of players) {
          if (idsInView.has(id) && !before.has(id)) player.play();
          if (!idsInView.has(id) && before.has(id)) player.stop();
        }
      },
    };
  });
  return videos;
}
