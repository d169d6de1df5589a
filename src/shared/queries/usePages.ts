import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { ServiceError } from '@/shared/services/ServiceError';
import { demandContent } from './noContent';

/**
 * Milliseconds after a failure in which a list only settles: the sign that it loads gives way, and the list reports
 * that its end was reached once more.
 */
const SETTLING_MS = 1000;

interface PagesOptions<Page, Item, Place> {
  /** Names the list, with everything that decides what is in it: filter, sorting, search text. */
  queryKey: QueryKey;
  /** Where the list begins, as its requests say it: a cursor, a page's number. */
  start: Place;
  /** Asks for the page at a place of the list. */
  fetchPage: (place: Place) => Promise<Page>;
  getItems: (page: Page) => readonly Item[] | undefined;
  /** Where the list goes on behind the latest of these pages; nothing at its end. */
  getNext: (latest: Page, pages: Page[]) => Place | null | undefined;
  enabled?: boolean;
  /** Milliseconds for which a list that no screen shows is kept. Without it the list begins anew. */
  gcTime?: number;
}

/**
 * A list that comes page by page:
 *
 *     const hotels = usePages({
 *       queryKey: ['hotels', filter],
 *       start: 1,
 *       fetchPage: (page) => fetchHotels({ filter, page }),
 *       getItems: (answer) => answer.hotels,
 *       getNext: (answer, pages) => (answer.hasMore ? pages.length + 1 : null),
 *     });
 *     <FlatList data={hotels.items} onEndReached={hotels.loadMore} … />
 *
 * Another key is another list: what comes late for the former one isn't seen. A page without items is the
 * end, and a page that fails leaves the others as they are.
 */
export function usePages<Page, Item, Place>({
  getItems,
  getNext,
  fetchPage,
  start,
  ...given
}: PagesOptions<Page, Item, Place>) {
  const client = useQueryClient();
  const options = {
    gcTime: 0,
    ...given,
    initialPageParam: start,
    queryFn: async ({ pageParam }: { pageParam?: unknown }): Promise<Page> =>
      demandContent<Page>(await fetchPage(pageParam as Place)),
    getNextPageParam: (latest: Page, pages: Page[]) =>
      getItems(latest)?.length ? getNext(latest, pages) : null,
  };
  // Only `refresh` asks anew: a screen that comes back would ask for every page that was loaded.
  const query = useInfiniteQuery<Page, ServiceError, InfiniteData<Page, Place>, QueryKey, Place>({
    ...options,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const { data, isFetchingNextPage, isFetchNextPageError } = query;

  const latest = useLatest({ options, query });
  const [actions] = useState(() => {
    const fetchMore = () => {
      const { hasNextPage, fetchNextPage } = latest.current.query;
      if (hasNextPage) fetchNextPage({ cancelRefetch: false });
    };

    /** For the list's `onEndReached`: asks for one page at a time, and for none behind the end. */
    const loadMore = () => {
      const { isFetchNextPageError, errorUpdatedAt } = latest.current.query;
      if (!isFetchNextPageError || Date.now() - errorUpdatedAt > SETTLING_MS) fetchMore();
    };

    /** Asks for the first page again, and drops the others when it is there. */
    const refresh = async () => {
      const { queryKey } = latest.current.options;
      const state = client.getQueryState(queryKey);
      if (state?.fetchStatus === 'fetching' && !state.fetchMeta?.fetchMore) return;
      client.cancelQueries({ queryKey, exact: true });
      await client
        .fetchInfiniteQuery({ ...latest.current.options, pages: 1, staleTime: 0 })
        .catch(() => {
          // The list tells of it.
        });
    };

    /** Repeats what has failed. */
    const retry = () => (latest.current.query.isFetchNextPageError ? fetchMore() : refresh());
    return { loadMore, refresh, retry };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the pages alone decide what is in them.
  const items = useMemo(() => data?.pages.flatMap((page) => getItems(page) ?? []) ?? [], [data]);

  return {
    ...actions,
    /** The items of all pages. */
    items,
    /** The answers as they came, for what the first one says of the whole list. */
    pages: data?.pages ?? [],
    /** The first page is on its way, and there is nothing to show yet. */
    isLoading: query.isLoading,
    isLoadingMore: isFetchingNextPage,
    isRefreshing: query.isRefetching && !isFetchingNextPage,
    /** There is nothing in the list, which only an answer can tell. */
    isEmpty: data !== undefined && items.length === 0,
    hasMore: query.hasNextPage,
    /** Why the latest request failed, be it for the first page or another. */
    error: query.error,
    /** The first page is there, but the one behind the last has failed. */
    hasFailedToLoadMore: isFetchNextPageError,
  };
}
