import type { CSSProperties } from 'react';
import { type FlatListProps, StyleSheet, type ViewStyle } from 'react-native';
import type { Month } from './monthDays';
import type { PagingOptions } from './paging';

/**
 * A browser rests at elements, and the list has none for most of its months. So it gets one for each page, which
 * nobody sees.
 */
export const paging = ({
  pageLength,
  pages,
  rest,
}: PagingOptions): Partial<FlatListProps<Month>> => ({
  style: styles.list,
  ListHeaderComponent: (
    <>
      {Array.from({ length: pages }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is nothing but its place
        <div key={page} style={{ ...pageStart, left: page * pageLength }} />
      ))}
      <div style={{ ...restingPlace, left: rest }} />
    </>
  ),
});

const styles = StyleSheet.create({ list: { scrollSnapType: 'x mandatory' } as ViewStyle });

const restingPlace: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  scrollSnapAlign: 'start',
};

/** However hard the swipe, it turns one page. */
const pageStart: CSSProperties = { ...restingPlace, scrollSnapStop: 'always' };
