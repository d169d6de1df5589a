import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

interface PlaceRowProps {
  /** Held also while there is nothing in the row yet, so that what stands below it keeps its place. */
  minHeight?: number;
  children?: ReactNode;
}

/** One of the rows at the top of a place's page, which scroll sideways from edge to edge. */
export const PlaceRow = ({ minHeight, children }: PlaceRowProps) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    style={[styles.row, { minHeight }]}
    contentContainerStyle={styles.content}
  >
    {children}
  </ScrollView>
);

const { spacing } = appResources;
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginTop: spacing.s },
  content: { flexGrow: 1, gap: spacing.xs, paddingHorizontal: spacing.m },
});
