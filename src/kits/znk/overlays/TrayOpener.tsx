import { type PropsWithChildren, useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

interface TrayOpenerProps {
  onPress: () => void;
}

/** Takes the presses on whatever opens a tray. On a phone a screen reader meets what it wraps. */
export function TrayOpener({ onPress, children }: PropsWithChildren<TrayOpenerProps>) {
  const id = useId();
  if (isiOS()) {
    return (
      <Pressable accessible={false} testID="tray-opener" onPress={onPress}>
        <View pointerEvents="none">{children}</View>
        {/* In a browser a child can still win presses back from what lies around it. */}
        <View style={StyleSheet.absoluteFill} />
      </Pressable>
    );
  }
  return (
    <View nativeID={id}>
      {children}
      <Pressable
        accessible={false}
        accessibilityRole="button"
        accessibilityLabelledBy={id}
        testID="tray-opener"
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
    </View>
  );
}
