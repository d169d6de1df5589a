import { useLayoutEffect, useReducer } from 'react';
import { useLatest } from '@/platform/useLatest';

interface Followed {
  subscribe: (listener: () => void) => () => void;
}

/**
 * What `read` gives of a store now; the component is drawn again when that changes. Unlike React's own hook it
 * sees what happens while the screen appears before the first frame: forms are filled then.
 */
export function useFollowed<Value>(store: Followed, read: () => Value): Value {
  const value = read();
  const latestRead = useLatest(read);
  const drawn = useLatest(value);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    const follow = () => {
      if (!Object.is(latestRead.current(), drawn.current)) drawAgain();
    };
    follow();
    return store.subscribe(follow);
  }, [store, latestRead, drawn]);

  return value;
}
