import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * Stands in a window above the screen, around what is to be read and pressed. Since Android 15 such a window reaches
 * under the status bar and the navigation bar; where it doesn't, this takes no room. On an iPhone the content makes
 * room by itself.
 *
 * A `KeyboardAvoidingView` has to be its child: it counts from the window's edge only where nothing lies between.
 */
export function BetweenSystemBars({ children }: PropsWithChildren) {
  if (!isAndroid()) return children;
  return (
    <SafeAreaView pointerEvents="box-none" style={styles.fill}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
