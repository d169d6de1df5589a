import { Fragment, memo, type ReactElement, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';
import type { ExploreFeedItem } from '../exploreItems';
import type { FeedPage } from '../usePagedFeed';
import type { MasonryGap } from './useMasonryGaps';

export interface MasonryCardProps {
  item: ExploreFeedItem;
  /** The place in the page. */
  index: number;
  page: FeedPage<ExploreFeedItem>;
  /** How many posts stand in the pages before; not a number for a page that was kept from another time. */
  offset: number;
}

interface MasonryPageProps {
  page: FeedPage<ExploreFeedItem>;
  pageIndex: number;
  offset: number;
  /** Draws a post. It must stay the same, else all pages are drawn anew. */
  renderCard: (props: MasonryCardProps) => ReactElement;
  /** Beside the columns. */
  columnMargin: number;
  /** What the page before has left free; without it the columns begin after `topMargin`. */
  gapAbove?: MasonryGap;
  topMargin: number;
  /** Told where the two columns end. */
  onMeasured: (pageIndex: number, left: number, right: number) => void;
}

const PageView = withVisibilityContainerMonitor(View);

/** The posts of one page, in turns left and right. Each column goes on where the same one of the last page ended. */
export const MasonryPage = memo(function MasonryPage({
  page,
  pageIndex,
  offset,
  renderCard,
  columnMargin,
  gapAbove,
  topMargin,
  onMeasured,
}: MasonryPageProps) {
  const ends = useRef<number[]>([]);
  const measureColumn = (column: number) => (event: LayoutChangeEvent) => {
    const { y, height } = event.nativeEvent.layout;
    ends.current[column] = y + height;
    const [left, right] = ends.current;
    if (left !== undefined && right !== undefined) onMeasured(pageIndex, left, right);
  };
  const margins = gapAbove ? [0 - gapAbove.left, 0 - gapAbove.right] : [topMargin, topMargin];

  return (
    <PageView collapsable={false} style={[styles.page, { paddingRight: columnMargin }]}>
      {margins.map((marginTop, column) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
          key={column}
          onLayout={measureColumn(column)}
          style={[styles.column, { marginLeft: columnMargin, marginTop }]}
        >
          {page.items.map((item, index) =>
            index % 2 === column ? (
              <Fragment key={item.uniqueId ?? item.id}>
                {renderCard({ item, index, page, offset })}
              </Fragment>
            ) : null,
          )}
        </View>
      ))}
    </PageView>
  );
});

const styles = StyleSheet.create({
  page: { flexDirection: 'row', alignItems: 'flex-start' },
  column: { flex: 1 },
});
