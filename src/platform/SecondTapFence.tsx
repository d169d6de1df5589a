import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSecondTap } from './secondTap';

/**
 * Stands around the screens of a root. Where one opens or closes at once, the second tap of a double tap would
 * press whatever the new screen has there.
 */
export const SecondTapFence = ({ children }: PropsWithChildren) => (
  <View
    style={styles.fill}
    onStartShouldSetResponderCapture={({ nativeEvent }) =>
      isSecondTap({ ...nativeEvent, time: nativeEvent.timestamp })
    }
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
