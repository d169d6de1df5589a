import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';

interface AgentIndicatorProps {
  color: string;
  testID?: string;
}

/** Fills the bar of a minimized call from below its centre. */
export function AgentIndicator({ color, testID }: AgentIndicatorProps) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1000,
      duration: 1000,
      easing: Easing.ease,
      useNativeDriver: hasNativeDriver(),
    });
    growth.start();
    return () => growth.stop();
  }, [scale]);

  return (
    <>
      <AndroidStatusBar backgroundColor={color} barStyle="dark-content" />
      <Animated.View
        testID={testID}
        style={[styles.disc, { backgroundColor: color, transform: [{ scale }] }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', top: '150%', left: '50%', width: 1, height: 1, borderRadius: 1 },
});
