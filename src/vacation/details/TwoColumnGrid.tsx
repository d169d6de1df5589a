import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

interface TwoColumnGridProps {
  /** Width to height of each cell; else it is as high as its row. */
  aspectRatio?: ViewStyle['aspectRatio'];
}

/** Lays its children out in pairs. A last one that is alone keeps to its half. */
export const TwoColumnGrid = ({ aspectRatio, children }: PropsWithChildren<TwoColumnGridProps>) => (
  <View style={styles.grid}>
    {Children.map(children, (child) => (
      <View style={[styles.cell, { aspectRatio }]}>{child}</View>
    ))}
  </View>
);

const GAP = appResources.spacing.s;
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { width: '50%', padding: GAP / 2 },
});
