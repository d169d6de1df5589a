import { useCallback, useContext, useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';
import { MinimizedCallContext } from './MinimizedCallContext';

interface MinimizedCallUtilOptions {
  /** Of the screen whose status bar shall follow the call. */
  navigation?: Pick<CompatNavigation, 'setParams'>;
}

export function useMinimizedCallUtil({ navigation }: MinimizedCallUtilOptions) {
  const { state, dispatch } = useContext(MinimizedCallContext);
  const { ongoingCall, isIndicatorTriggered, isVoteSelected } = state;

  const latestNavigation = useLatest(navigation);
  const isDark = (isIndicatorTriggered && ongoingCall) || isVoteSelected;
  useEffect(() => {
    latestNavigation.current?.setParams({ statusBarStyle: isDark ? 'dark' : 'light' });
  }, [isDark, latestNavigation]);

  /** For every action that leaves the page: during a call it waits until the customer ends the call. */
  const handlePressMiddleware = useCallback(
    (callback: () => void) => {
      if (!ongoingCall) callback();
      else dispatch({ showLeaveConfirmationPage: true, leaveConfirmationCallback: callback });
    },
    [ongoingCall, dispatch],
  );
  return { handlePressMiddleware };
}
