import { useCallback, useState } from 'react';

/** By how much a column ends above the other one; 0 for the longer. */
export interface MasonryGap {
  left: number;
  right: number;
}

type Gaps = Partial<Record<number, MasonryGap>>;

/** Knows which of a page's two columns is shorter, so that the next page can begin there earlier. */
export function useMasonryGaps() {
  const [gaps, setGaps] = useState<Gaps>({});

  /** Takes where the columns of a page end. */
  const measurePage = useCallback((page: number, left: number, right: number) => {
    const gap = { left: Math.max(right - left, 0), right: Math.max(left - right, 0) };
    setGaps((known) => {
      const before = known[page];
      return before?.left === gap.left && before.right === gap.right
        ? known
        : { ...known, [page]: gap };
    });
  }, []);
  const resetGaps = useCallback(() => setGaps({}), []);
  return { gaps, measurePage, resetGaps };
}
