import { useContext, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';

const DURATION_MS = 350;
const OUT_OF_SIGHT = { UP: -1000, DOWN: 1000 };

/** Moves the screens away while a call covers them. */
export function useRootLayout() {
  const { state } = useContext(MinimizedCallContext);
  const { ongoingCall, showCall, slideDirection } = state;
  const [positionAnim] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(positionAnim, {
      toValue: ongoingCall && showCall ? OUT_OF_SIGHT[slideDirection] : 0,
      duration: DURATION_MS,
      easing: Easing.elastic(0.5),
      useNativeDriver: hasNativeDriver(),
    }).start();
  }, [ongoingCall, showCall, slideDirection, positionAnim]);

  useEffect(() => () => positionAnim.stopAnimation(), [positionAnim]);

  return { state, positionAnim };
}
