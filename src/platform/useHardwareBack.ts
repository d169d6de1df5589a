import { createContext, useContext, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from './operatingSystem';
import { useLatest } from './useLatest';

/**
 * Tells whether the host's view around a component is the one in front. The phone reports the button to
 * every open view at once.
 */
export const IsInFrontContext = createContext<() => boolean>(() => true);

/**
 * Runs `onPress` on a press of the phone's back button. Returning true takes the press; otherwise it goes on
 * to the component that listened before this one.
 */
export function useHardwareBack(onPress: () => boolean): void {
  const isInFront = useContext(IsInFrontContext);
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
