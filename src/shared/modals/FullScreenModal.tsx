import { StyleSheet } from 'react-native';
import { ZNKModal } from '@/kits/znk';
import type { ZNKModalProps } from '@/kits/znk/overlays/ZNKModal';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, opacity } = appResources;

export interface FullScreenModalProps extends ZNKModalProps {
  onCloseButtonPress?: () => void;
}

/** Covers the whole screen, and the back button closes it as its close button does. */
export function FullScreenModal({ onCloseButtonPress, ...modal }: FullScreenModalProps) {
  return (
    <ZNKModal
      style={styles.edgeToEdge}
      backdropColor={color.uiDarkPrimary}
      backdropOpacity={opacity.translucent()}
      onBackButtonPress={onCloseButtonPress}
      {...modal}
    />
  );
}

const styles = StyleSheet.create({ edgeToEdge: { margin: 0 } });
