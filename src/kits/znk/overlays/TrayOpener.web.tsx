import { type PropsWithChildren, useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import type { TrayOpenerProps } from './TrayOpener';

/** One stop for the keyboard, named by what it covers, which may be a button or a field itself. */
export function TrayOpener({ onPress, children }: PropsWithChildren<TrayOpenerProps>) {
  const id = useId();
  // A tray that its owner opens has nothing to press.
  if (!children) return null;
  return (
    <View>
      <View {...inert} nativeID={id}>
        {children}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabelledBy={id}
        testID="tray-opener"
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
    </View>
  );
}
