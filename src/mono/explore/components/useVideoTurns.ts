import { type RefObject, useEffect, useState } from 'react';
import type { VideoPlayerHandle } from '@/merchandising/widgets/NativeVideoView';
import { useLatest } from '@/platform/useLatest';

/** The player of a post, which is gone once other posts have come. */
type Video = RefObject<VideoPlayerHandle | null>;

/** Lets the videos in view play one after the other, each for `turn` milliseconds; without it they play by themselves. */
export function useVideoTurns(turn: number | undefined) {
  const latestTurn = useLatest(turn);
  const [turns] = useState(() => {
    const videos = new Map<string, Video>();
    let playing: Video | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let start: ReturnType<typeof setTimeout> | undefined;

    const play = (next: Video | undefined) => {
      if (next === playing) return;
      playing?.current?.stop();
      playing = next;
      next?.current?.play();
    };
    const playInTurn = (inView: Video[], time: number, lastTime: number) => {
      const [next, ...others] = inView.filter(({ current }) => current);
      play(next);
      if (!next) return;
      timer = setTimeout(
        () => playInTurn(others, time, lastTime),
        others.length > 0 ? time : lastTime,
      );
    };
    /** A post that opens or leaves the view stops its video itself. */
    const noteStop = (id: string) => {
      if (videos.get(id) === playing) playing = undefined;
    };
    const end = () => {
      clearTimeout(start);
      clearTimeout(timer);
    };
    return {
      /** Takes a post's player, if it has one, and begins with the first that came. */
      enter(id: string, video: Video) {
        if (video.current) videos.set(id, video);
        // Other posts may come and go at the same moment.
        clearTimeout(start);
        start = setTimeout(() => {
          clearTimeout(timer);
          for (const [id, { current }] of videos) if (!current) videos.delete(id);
          const time = latestTurn.current;
          if (time) playInTurn([...videos.values()], time, time * videos.size);
        });
      },
      noteStop,
      leave(id: string) {
        clearTimeout(timer);
        noteStop(id);
        videos.delete(id);
      },
      stopAll() {
        end();
        playing = undefined;
        for (const { current } of videos.values()) current?.stop();
      },
      end,
    };
  });
  useEffect(() => turns.end, [turns]);
  return turns;
}
