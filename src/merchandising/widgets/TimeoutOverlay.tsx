import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { appResources } from '@/kits/znk/theme/appResources';
import { znkTokens } from '@/kits/znk/theme/znkTokens';
import { ItemZIndexOrder } from './itemLayers';

const keepTouch = () => true;

/** Washes out what lies below it in its parent, and takes the touches from that. */
export const TimeoutOverlay = ({ visible }: { visible: boolean }) =>
  visible ? (
    <View onStartShouldSetResponder={keepTouch} style={[StyleSheet.absoluteFill, styles.overlay]} />
  ) : null;

interface ExpiringContentProps {
  isExpired: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Content that fades when its time is over, and that neither a finger nor a key can open any more. */
export const ExpiringContent = ({ isExpired, style, children }: ExpiringContentProps) => (
  <View {...inertWhile(isExpired)} style={style}>
    {children}
    <TimeoutOverlay visible={isExpired} />
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    zIndex: ItemZIndexOrder.timeoutOverlay,
    backgroundColor: znkTokens.opacity.washedOut(appResources.color.uiLightPrimary),
  },
});
