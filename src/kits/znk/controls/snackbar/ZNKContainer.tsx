import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useRootPlace } from '@/platform/OpenRoot';
import type { SnackbarHandle } from './createSnackbarPresenter';
import { openPages } from './openPages';
import { ZNKSnackbarContainer } from './ZNKSnackbarContainer';

interface ZNKContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** For one screen of a root: whether it is in front. Its snackbars leave with it. */
  isScreenInFront?: () => boolean;
}

/** Wraps a page, whose snackbars then show above it. */
export function ZNKContainer({ children, style, isScreenInFront = () => true }: ZNKContainerProps) {
  const snackbar = useRef<SnackbarHandle>(null);
  const { isInFront } = useRootPlace();

  // Each time: of the pages of a root, the one that was drawn last is in front.
  useLayoutEffect(() => {
    if (!snackbar.current) return;
    return openPages.add({
      snackbar: snackbar.current,
      isInFront: () => isInFront() && isScreenInFront(),
    });
  });

  return (
    <View style={[styles.page, style]}>
      {children}
      <ZNKSnackbarContainer ref={snackbar} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
