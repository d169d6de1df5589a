/*
 * Draws the steps as rows of a FlatList, each with a circle and a label. The line between the
 * circles is no element of its own: it is made of the left borders of the label wrappers, which
 * touch from row to row. The index of a row, compared with the last and the active one, decides
 * its alignment, padding and emphasis. The last row has no such border and draws a short piece in
 * its place, so that the line ends at its circle.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { stepAccess } from '@/kits/common/stepAccess';
import { R } from '../../theme/R';
import type { ThemeColorSet } from '../../theme/themeColorSets';
import { BreadCrumbIndexIndicator } from './BreadCrumbIndexIndicator';
import { BreadCrumbItemText } from './BreadCrumbItemText';
import {
  getIndicatorPosition,
  getListItemStyle,
  getTextWrapperStyle,
  isActive,
  keyExtractor,
  VERTICAL_LINE_WIDTH,
} from './breadCrumbLayout';

export interface BreadCrumbListProps {
  theme: ThemeColorSet;
  events: readonly string[];
  /**
   * Counts from 0. An index equal to the number of events marks each step as completed.
   */
  activeEventIndex?: number;
}

/** The steps below each other, joined by a line that runs down through their circles. */
export function BreadCrumbVerticalList({ theme, events, activeEventIndex }: BreadCrumbListProps) {
  // This is -1 for an empty list, which then has no row to compare with it.
  const last = events.length - 1;
  const band = { backgroundColor: theme.brand };
  // A theme with another lightPrimary changes the key, which mounts the whole list anew and so
  // drops its scroll position.
  return (
    <View key={theme.lightPrimary} style={[styles.band, band]}>
      <FlatList
        data={events}
        keyExtractor={keyExtractor}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => {
          const step = { theme, index, activeEventIndex };
          return (
            <View
              {...stepAccess(isActive(index, activeEventIndex))}
              style={[styles.step, band, getListItemStyle(index, last)]}
            >
              <BreadCrumbIndexIndicator
                {...step}
                style={[styles.circle, getIndicatorPosition(index)]}
              />
              <View
                style={[
                  styles.label,
                  { borderLeftColor: theme.lightPrimary },
                  getTextWrapperStyle(index, last),
                ]}
              >
                {index === last && (
                  <View style={[styles.lineEnd, { backgroundColor: theme.lightPrimary }]} />
                )}
                <BreadCrumbItemText {...step} text={item} />
              </View>
            </View>
          );
        }}
      />
    </View>
  );
}

/**
 * The circle comes before the label in its row, so it needs the zIndex to lie above the label's
 * border.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: R.spacing.xs },
  step: { flexDirection: 'row', paddingHorizontal: R.spacing.l },
  circle: { zIndex: 1 },
  label: { flex: 1, borderLeftWidth: VERTICAL_LINE_WIDTH, paddingLeft: R.spacing.xs },
  /** Leads the line from the row above to the last circle. */
  lineEnd: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: VERTICAL_LINE_WIDTH,
    height: R.spacing.xs,
  },
});
