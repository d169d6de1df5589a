import { useEffect, useState } from 'react';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { useLatest } from '@/platform/useLatest';

/** Lets the videos in view play one after the other, each for `turn` milliseconds; without it they play by themselves. */
export function useVideoTurns(turn: number | undefined) {
  const latestTurn = useLatest(turn);
  const [turns] = useState(() => {
    const videos = new Map<string, VideoPlayerHandle>();
    let playing: VideoPlayerHandle | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let start: ReturnType<typeof setTimeout> | undefined;

    const play = (next: VideoPlayerHandle | undefined) => {
      if (next === playing) return;
      playing?.stop();
      playing = next;
      next?.play();
    };
    const playInTurn = ([next, ...others]: VideoPlayerHandle[], time: number, lastTime: number) => {
      play(next);
      if (!next) return;
      timer = setTimeout(
        () => playInTurn(others, time, lastTime),
        others.length > 0 ? time : lastTime,
      );
    };
    const end = () => {
      clearTimeout(start);
      clearTimeout(timer);
    };
    return {
      /** Takes a post's player, if it has one, and begins with the first that came. */
      enter(id: string, video: VideoPlayerHandle | null) {
        if (video) videos.set(id, video);
        // Other posts may come and go at the same moment.
        clearTimeout(start);
        start = setTimeout(() => {
          clearTimeout(timer);
          const time = latestTurn.current;
          if (time) playInTurn([...videos.values()], time, time * videos.size);
        });
      },
      /** The post stops its video itself. */
      leave(id: string) {
        clearTimeout(timer);
        if (videos.get(id) === playing) playing = undefined;
        videos.delete(id);
      },
      stopAll() {
        end();
        playing = undefined;
        for (const video of videos.values()) video.stop();
      },
      end,
    };
  });
  useEffect(() => turns.end, [turns]);
  return turns;
}
