import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface ContainerProps {
  /** Whether the description is shown inside a modal. */
  isInModal?: boolean;
}

/** The area of a screen that holds a description. */
export const ZNKViewDescriptionContainer = ({ children }: PropsWithChildren<ContainerProps>) => (
  <View style={styles.container}>{children}</View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
