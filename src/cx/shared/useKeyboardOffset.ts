import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { followKeyboard } from '@/view-description/followKeyboard';

interface KeyboardOffsetOptions {
  /** The offset without a keyboard. */
  animatedValue?: number;
  /** An Android window mostly makes room for the keyboard by itself. */
  enableAndroid?: boolean;
  /** Counts upwards. */
  isNegative?: boolean;
}

/** An offset that follows the height of the keyboard. */
export function useKeyboardOffset({
  animatedValue = 0,
  enableAndroid = false,
  isNegative = false,
}: KeyboardOffsetOptions = {}) {
  const [keyboardOffset] = useState(() => new Animated.Value(animatedValue));

  useEffect(() => {
    if (isAndroid() && !enableAndroid) return;
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(keyboardOffset, { toValue, duration, useNativeDriver: false }).start();
    const stopFollowing = followKeyboard(
      ({ endCoordinates, duration }) => {
        const height = endCoordinates?.height ?? 0;
        moveTo(isNegative ? -height : height, duration);
      },
      ({ duration }) => moveTo(animatedValue, duration),
    );
    return () => {
      stopFollowing();
      keyboardOffset.stopAnimation();
    };
  }, [animatedValue, enableAndroid, isNegative, keyboardOffset]);

  return { keyboardOffset };
}
