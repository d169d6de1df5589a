import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/platform/useHardwareBack';

interface OverlayWindowProps {
  /** Runs on the phone's back button, and on Escape in a browser. */
  onLeave: () => void;
  /** False: lies over the current screen alone. */
  coverScreen?: boolean;
  statusBarTranslucent?: boolean;
  children: ReactNode;
}

/** A see-through window above the screen. What it holds moves by itself. */
export function OverlayWindow({
  onLeave,
  coverScreen = true,
  statusBarTranslucent,
  children,
}: OverlayWindowProps) {
  useHardwareBack(() => {
    onLeave();
    return true;
  });

  if (coverScreen) {
    return (
      <Modal
        transparent
        animationType="none"
        statusBarTranslucent={statusBarTranslucent}
        onRequestClose={onLeave}
      >
        {children}
      </Modal>
    );
  }
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      pointerEvents="box-none"
      style={styles.inPlace}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ inPlace: { ...StyleSheet.absoluteFill, zIndex: 1 } });
