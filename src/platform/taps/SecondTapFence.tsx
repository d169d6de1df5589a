import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { forgetTap, isSecondTap } from './secondTap';

/**
 * Stands around all that a root draws. Where something gives way at once, the second tap of a double tap would
 * press whatever comes there.
 */
export const SecondTapFence = ({ children }: PropsWithChildren) => (
  <View
    style={styles.fill}
    // What the host shows beside a small root can be pressed.
    pointerEvents="box-none"
    onStartShouldSetResponderCapture={({ nativeEvent }) =>
      isSecondTap({ ...nativeEvent, time: nativeEvent.timestamp })
    }
    // Android's lists stand still under a finger that is stopped here, so one that scrolls must count as no tap.
    onTouchCancel={forgetTap}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
