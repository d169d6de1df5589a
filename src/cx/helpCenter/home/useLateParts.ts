import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';

/** The parts of the page that come by a request, from top to bottom. */
interface PageParts {
  /** The bookings, with the articles below them. */
  bookings: boolean;
  articles: boolean;
  products: boolean;
}

const PATIENCE_MS = 3000;

/**
 * Each part waits for those above it, or it would move down under a finger. After some seconds that would keep too
 * much from the customer: then this tells which parts are late, and these have to do with a room of a fixed height.
 */
export function useLateParts(loading: PageParts): PageParts | undefined {
  const [late, setLate] = useState<PageParts>();
  const latest = useLatest(loading);
  const isWaiting = Object.values(loading).some(Boolean);
  useEffect(() => {
    if (!isWaiting || late) return;
    const timer = setTimeout(() => setLate(latest.current), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, late, latest]);
  return late;
}
