import { useState } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
  type ViewProps,
} from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

/**
 * A page that ends where an iPhone's keyboard begins. More than a header may lie above it, such as the bar of a call,
 * so it counts from the lower edge of the window, which each page reaches.
 */
export function PageAboveKeyboard({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const { height: windowHeight } = useWindowDimensions();
  const [pageHeight, setPageHeight] = useState(windowHeight);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isiOS()}
      keyboardVerticalOffset={windowHeight - pageHeight}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
      style={[styles.page, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
