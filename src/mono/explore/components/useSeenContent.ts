import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';

/** Milliseconds in which seen posts are gathered into one event. */
const GATHERING = 100;

type Content = Record<string, unknown>;

interface SeenBatch {
  content: Content[];
  timer?: ReturnType<typeof setTimeout>;
}

/** What the lists of one kind have seen and not told yet. They share one. */
export const createSeenBatch = (): SeenBatch => ({ content: [] });

interface SeenContentOptions {
  batch: SeenBatch;
  onSeen: (content: Content[]) => void;
  /** Whether there are posts to look at. */
  isReady: boolean;
  /** How long a first look lasts at most, in milliseconds. */
  firstLook: number;
}

/**
 * Gathers what is seen in a list. Posts are reported when they leave the view, and during a first look also when
 * they come into it. The first look ends with the first report.
 */
export function useSeenContent({ batch, onSeen, isReady, firstLook }: SeenContentOptions) {
  const latest = useLatest({ onSeen, firstLook });
  const [look] = useState(() => {
    let isFirst = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = () => {
      isFirst = false;
      clearTimeout(timer);
      timer = undefined;
    };
    return {
      end,
      endLater() {
        if (isFirst) timer ??= setTimeout(end, latest.current.firstLook);
      },
      /** Other posts deserve a first look of their own. */
      restart() {
        end();
        isFirst = true;
      },
      add(content: Content, isVisible: boolean) {
        if (isVisible && !isFirst) return;
        batch.content.push(content);
        batch.timer ??= setTimeout(() => {
          batch.timer = undefined;
          latest.current.onSeen(batch.content.splice(0));
          end();
        }, GATHERING);
      },
      stop() {
        clearTimeout(timer);
        clearTimeout(batch.timer);
        batch.timer = undefined;
      },
    };
  });

  useEffect(() => {
    if (isReady) look.endLater();
  }, [isReady, look]);
  useEffect(() => look.stop, [look]);
  return look;
}
