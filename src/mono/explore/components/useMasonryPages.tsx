import { type ReactElement, useCallback, useMemo } from 'react';
import type { FlatListProps } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ExploreFeedItem } from '../exploreItems';
import type { FeedPage } from '../usePagedFeed';
import { type MasonryCardProps, MasonryPage } from './MasonryPage';
import { useMasonryGaps } from './useMasonryGaps';

type Page = FeedPage<ExploreFeedItem>;

interface MasonryPagesOptions {
  pages: Page[];
  /** The pages are from another time, so that nobody knows where in the feed they stand. */
  areKept?: boolean;
  renderCard: (props: MasonryCardProps) => ReactElement;
  /** Above a page whose neighbours weren't measured yet. */
  topMargin?: number;
}

/**
 * The properties of a list whose rows are whole pages of posts in two columns. Its owner adds what else belongs
 * around them:
 *
 *     const { resetGaps, ...masonry } = useMasonryPages({ pages, renderCard });
 *     <FlatList {...masonry} onEndReached={fetchNextPage} />
 */
export function useMasonryPages({
  pages,
  areKept = false,
  renderCard,
  topMargin = 0,
}: MasonryPagesOptions) {
  const { gaps, measurePage, resetGaps } = useMasonryGaps();
  const offsets = useMemo(() => {
    let count = areKept ? Number.NaN : 0;
    return pages.map(({ items }) => {
      const offset = count;
      count += items.length;
      return offset;
    });
  }, [pages, areKept]);

  const renderItem = useCallback(
    ({ item, index }: { item: Page; index: number }) => (
      <MasonryPage
        page={item}
        pageIndex={index}
        offset={offsets[index]}
        renderCard={renderCard}
        columnMargin={appResources.spacing.s}
        gapAbove={gaps[index - 1]}
        topMargin={topMargin}
        onMeasured={measurePage}
      />
    ),
    [gaps, offsets, renderCard, topMargin, measurePage],
  );
  return { ...listOfPages, data: pages, renderItem, resetGaps };
}

/** A page is some screens high, so that only a few are drawn at once. */
const listOfPages = {
  keyExtractor: ({ pageId }) => pageId,
  initialNumToRender: 5,
  maxToRenderPerBatch: 6,
  updateCellsBatchingPeriod: 100,
  windowSize: 2,
  onEndReachedThreshold: 0.9,
  showsVerticalScrollIndicator: false,
} satisfies Partial<FlatListProps<Page>>;
