import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

export interface TrayOpenerProps {
  onPress: () => void;
}

/** Takes the presses on whatever opens a tray. A screen reader meets what it wraps. */
export function TrayOpener({ onPress, children }: PropsWithChildren<TrayOpenerProps>) {
  // A tray that its owner opens has nothing to press.
  if (!children) return null;
  if (isiOS()) {
    return (
      <Pressable accessible={false} testID="tray-opener" onPress={onPress}>
        <View pointerEvents="none">{children}</View>
      </Pressable>
    );
  }
  return (
    <View>
      {children}
      <Pressable
        accessible={false}
        testID="tray-opener"
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
    </View>
  );
}
