import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useLatest } from '@/platform/useLatest';

/** On its way to the background a phone's application passes through two states. */
const ONE_CHANGE = 500;

type LeavingState = 'inactive' | 'background';

/**
 * Tells when the application comes into one of these states. Of changes in quick succession only the first counts.
 */
export function useAppLeave(states: readonly LeavingState[], onLeave: () => void): void {
  const latest = useLatest({ states, onLeave });

  useEffect(() => {
    let latestChange = 0;
    const subscription = AppState.addEventListener('change', (state) => {
      const isFirst = Date.now() - latestChange >= ONE_CHANGE;
      latestChange = Date.now();
      const { states, onLeave } = latest.current;
      if (isFirst && states.some((name) => state.includes(name))) onLeave();
    });
    return () => subscription.remove();
  }, [latest]);
}
