import { useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useRootPlace } from './OpenRoot';
import { isAndroid } from './operatingSystem';
import { useLatest } from './useLatest';

/**
 * Runs `onPress` on a press of the phone's back button. Returning true takes the press; otherwise it goes on
 * to the component that listened before this one. The phone reports the button to every open root at once, but
 * only the one in front reacts.
 */
export function useHardwareBack(onPress: () => boolean): void {
  const { isInFront } = useRootPlace();
  const latestOnPress = useLatest(onPress);

  useLayoutEffect(() => {
    if (!isAndroid()) return;
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () => isInFront() && latestOnPress.current(),
    );
    return () => subscription.remove();
  }, [isInFront, latestOnPress]);
}
