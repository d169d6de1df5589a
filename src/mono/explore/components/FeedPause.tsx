import { createContext, type PropsWithChildren, useState } from 'react';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';

/** Whether the host shows another of its own tabs just now, so that nobody sees the feed. */
export const FeedPauseContext = createContext(false);

/** Stands around the feed, and hears from the host when its tab is left and when it is back. */
export function FeedPause({ rootTag, children }: PropsWithChildren<{ rootTag: number }>) {
  const [isPaused, setIsPaused] = useState(false);
  const answerWith = (pause: boolean) => ({
    action() {
      setIsPaused(pause);
      return {};
    },
  });
  useVintrelNativeCall(rootTag, {
    onSelectAnotherTab: answerWith(true),
    onExploreTabSelected: answerWith(false),
  });
  return <FeedPauseContext value={isPaused}>{children}</FeedPauseContext>;
}
