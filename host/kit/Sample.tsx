import { createContext, type PropsWithChildren, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** The colours behind the samples, which are those of the theme that the page shows. */
export const PaperContext = createContext({ paper: '#FFFFFF', ink: '#687176' });

interface SampleProps {
  /** What the control shows here: its variant, size or state. */
  label: string;
}

/** One way in which a control can look, with its name above it. */
export function Sample({ label, children }: PropsWithChildren<SampleProps>) {
  const { ink } = useContext(PaperContext);
  return (
    <View style={styles.sample}>
      <Text style={[styles.label, { color: ink }]}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: 20 },
  label: { marginBottom: 6, fontSize: 11, lineHeight: 16 },
});
