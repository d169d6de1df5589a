import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { R, ZNKModal } from '@/kits/znk';

interface FullScreenListProps {
  isVisible: boolean;
  /** Called by the phone's back button. */
  onClose: () => void;
}

/** The window of a list. It holds nothing while it is closed, so that each opening starts anew. */
export const FullScreenList = ({
  isVisible,
  onClose,
  children,
}: PropsWithChildren<FullScreenListProps>) => (
  <ZNKModal isVisible={isVisible} onBackButtonPress={onClose} style={styles.window}>
    {children}
  </ZNKModal>
);

const styles = StyleSheet.create({
  window: { margin: 0, justifyContent: 'flex-start', backgroundColor: R.color.uiLightPrimary },
});
