import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnackbarHandle } from './createSnackbarPresenter';
import { ZNKSnackbarContainer } from './ZNKSnackbarContainer';

interface ZNKContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Wraps a page, whose snackbars then show above it. */
export function ZNKContainer({ children, style }: ZNKContainerProps) {
  const snackbar = useRef<SnackbarHandle>(null);

  // Each time: the page that was drawn last is the one in front.
  useLayoutEffect(() => {
    if (snackbar.current) ZNKSnackbarContainer.snackbarInstance = snackbar.current;
  });

  return (
    <View style={[styles.page, style]}>
      {children}
      <ZNKSnackbarContainer ref={snackbar} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
