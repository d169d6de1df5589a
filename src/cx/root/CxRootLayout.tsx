import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { StatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { KZPrimitives } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { isiOS } from '@/platform/operatingSystem';
import { useRootLayout } from './useRootLayout';

/** The place of the screens, below the bar of a minimized call. */
export function CxRootLayout({ children }: PropsWithChildren) {
  const { state, positionAnim } = useRootLayout();
  const { ongoingCall, showCall, isShowMinimizedCall } = state;
  const isBelowBar = (ongoingCall && !showCall) || isShowMinimizedCall;

  return (
    <StatusBarProvider isStripShown={!isBelowBar}>
      <Animated.View
        style={[
          styles.layout,
          isiOS() && { minHeight: ZNKUtil.getScreenHeight() - 64 },
          isBelowBar && styles.belowBar,
          ongoingCall && { transform: [{ translateY: positionAnim }] },
        ]}
      >
        {children}
      </Animated.View>
    </StatusBarProvider>
  );
}

const { KZRadius, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  layout: { flex: 1, backgroundColor: 'white', overflow: 'hidden' },
  belowBar: {
    marginTop: -KZSize.lg,
    borderTopLeftRadius: KZRadius.lg,
    borderTopRightRadius: KZRadius.lg,
  },
});
