/*
 * Shows line dividers in four variants, each as a full horizontal line and then as a row of solid
 * and dashed ones.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKLineDivider } from '@/kits/znk';
import { Sample } from '../Sample';

/**
 * `as const` keeps the literal names, which a plain `string[]` would lose.
 */
const variants = ['darkDivide', 'darkSubtle', 'lightDivide', 'lightSubtle'] as const;

export default function LineDividerSamples() {
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} label={variant}>
          <ZNKLineDivider type="HORIZONTAL" variant={variant} />
          <View style={styles.row}>
            <ZNKLineDivider type="VERTICAL" variant={variant} size={24} />
            <ZNKLineDivider type="VERTICAL" variant={variant} size={24} dashed />
            <ZNKLineDivider type="HORIZONTAL" variant={variant} size="50%" dashed />
          </View>
        </Sample>
      ))}
    </>
  );
}

/**
 * Defined below the component, which reads it only on render, once the module has loaded.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16, marginTop: 8 } });
