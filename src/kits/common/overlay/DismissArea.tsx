import { Pressable, StyleSheet } from 'react-native';
import { useHardwareBack } from '@/platform/useHardwareBack';

export interface DismissAreaProps {
  onDismiss: () => void;
}

/** Beyond the edges of any screen. */
const FAR = -2000;

/**
 * Put behind a list that floats over the screen, as its sibling, this reports every wish to close the list: a
 * press beside it, the back button and, in a browser, Escape.
 */
export function DismissArea({ onDismiss }: DismissAreaProps) {
  useHardwareBack(() => {
    onDismiss();
    return true;
  });
  return (
    <Pressable accessible={false} testID="dismiss-area" style={styles.area} onPress={onDismiss} />
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: FAR, right: FAR, bottom: FAR, left: FAR },
});
