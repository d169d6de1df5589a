import { useEffect, useRef } from 'react';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';

/** Until the traveller has looked around, in milliseconds. */
const PAUSE = 3000;

/**
 * Gives the reference for a hint that comes by itself, where a remote setting wants it. `isDue` leaves out those who
 * don't need it.
 */
export function useFeatureHint(featureName: string, isDue = true) {
  const coachmark = useRef<AppCoachmarkHandle>(null);
  const isWanted = useFeatureFlag(featureName)?.enabled && isDue;
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => coachmark.current?.show(), PAUSE);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return coachmark;
}
