import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useRootPlace } from '@/platform/OpenRoot';
import { isAndroid } from '@/platform/operatingSystem';
import { useLatest } from '@/platform/useLatest';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { MinimizedCallContext } from './MinimizedCallContext';

/** Keeps the phone's back button from leaving a screen during a call before the customer has agreed. */
export function useNavigationController(): void {
  const { state, dispatch } = useContext(MinimizedCallContext);
  const { ongoingCall, showCall } = state;
  const { isInFront } = useRootPlace();
  const navigation = useLatest(useNavigationCompat());

  // The listener that came last is asked first. The page wrapper's comes with the page's layout, so this one
  // comes after it, and again when the call covers whatever screen has opened meanwhile. No other change of the
  // call may bring it anew, or it would answer for a question or a survey that lies above the page.
  useEffect(() => {
    if (!isAndroid() || !ongoingCall) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!isInFront()) return false;
      if (showCall) return true;
      // Another screen lies above this one and answers for itself.
      if (!navigation.current.isFocused()) return false;
      dispatch({
        showLeaveConfirmationPage: true,
        leaveConfirmationCallback: () => navigation.current.goBack(),
      });
      return true;
    });
    return () => subscription.remove();
  }, [ongoingCall, showCall, dispatch, isInFront, navigation]);
}
