import { type PropsWithChildren, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

/**
 * A page of customer service that ends where an iPhone's keyboard begins. During a call more than a header may lie
 * above it, so it counts from the lower edge of the window, which each page reaches.
 */
export function PageAboveKeyboard({ children }: PropsWithChildren) {
  const { height: windowHeight } = useWindowDimensions();
  const [pageHeight, setPageHeight] = useState(windowHeight);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isiOS()}
      keyboardVerticalOffset={windowHeight - pageHeight}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
      style={styles.page}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
