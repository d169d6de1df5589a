import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { generateUuid } from '@/platform/generateUuid';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { useLatest } from '@/platform/useLatest';
import { demandContent } from '@/shared/queries/noContent';
import { usePages } from '@/shared/queries/usePages';

/** What every answer with a part of a list may say beside its items. */
export interface FeedAnswer {
  /** Where the list goes on. Of a feed: how many of its posts have come so far. */
  nextCursor?: string | null;
  recommendationId?: string | null;
  abTestConfig?: { explore_feed_card_style?: string };
}

/** From where on a list is asked for; both are `null` for its first page. */
interface FeedPlace {
  cursor: string | null;
  recommendationId: string | null;
}

export interface FeedPage<Item> {
  pageId: string;
  items: Item[];
}

interface PagedFeedOptions<Answer extends FeedAnswer, Item extends object> {
  /** Names the list, with everything that decides what is in it: its kind, the chosen topics, the query. */
  queryKey: QueryKey;
  /** One of the requests, which gives nothing when it fails. */
  fetchPage: (place: FeedPlace) => Promise<Answer | undefined>;
  getItems: (answer: Answer) => Item[] | undefined;
  /** False as long as it isn't known what to ask for. */
  enabled?: boolean;
  onFirstPage?: (page: FeedPage<Item>, answer: Answer) => void;
}

interface LoadedPage<Answer, Item> {
  answer: Answer;
  page: FeedPage<Item>;
}

const START: FeedPlace = { cursor: null, recommendationId: null };
const NO_PAGES: [] = [];

/** Gives each item that has an id another one of its own: the same post may come twice. */
const createPage = <Item extends object>(items: Item[], { recommendationId }: FeedAnswer) => ({
  pageId: generateUuid(),
  items: items.map((item) =>
    'id' in item ? { ...item, uniqueId: `${item.id}${generateUuid()}`, recommendationId } : item,
  ),
});

/**
 * A list of explore that comes page by page. It loads as soon as it is drawn:
 *
 *     const feed = usePagedFeed({
 *       queryKey: ['explore-interests'],
 *       fetchPage: ({ cursor }) => fetchCustomizePreferenceList({ cursor }),
 *       getItems: (answer) => answer.interestItems,
 *     });
 *     <FlatList data={feed.listByPage} onEndReached={feed.fetchNextPage} … />
 *
 * Another key is another list, which begins empty. What comes for a list that is no longer asked for is dropped.
 * A failure is told at the lower edge of the screen.
 */
export function usePagedFeed<Answer extends FeedAnswer, Item extends object>({
  queryKey: name,
  fetchPage,
  getItems,
  enabled,
  onFirstPage,
}: PagedFeedOptions<Answer, Item>) {
  type Loaded = LoadedPage<Answer, Item>;
  const client = useQueryClient();
  // After a login a screen is made anew at once, and must not find the list as it was without one.
  const [isLoggedIn] = useState(UserProviderModule.getLoginState);
  const queryKey = [...name, isLoggedIn];
  const pages = usePages<Loaded, Item, FeedPlace>({
    queryKey,
    enabled,
    start: START,
    fetchPage: async (place) => {
      const answer = demandContent(await fetchPage(place));
      return { answer, page: createPage(getItems(answer) ?? [], answer) };
    },
    getItems: ({ page }) => page.items,
    getNext: ({ answer: { nextCursor, recommendationId = null } }) =>
      nextCursor ? { cursor: nextCursor, recommendationId } : null,
  });

  const { error } = pages;
  const isLoading = pages.isLoading || pages.isLoadingMore;
  useEffect(() => {
    if (!error) return;
    ZNKSnackbarContainer.show({
      message: getText('explore_feed_error_fetch'),
      variant: 'ALERT',
      position: 'bottom',
      duration: 3000,
    });
  }, [error]);

  const first = pages.pages.at(0);
  const tellFirstPage = useEffectEvent(({ page, answer }: Loaded) => onFirstPage?.(page, answer));
  useEffect(() => {
    if (first) tellFirstPage(first);
  }, [first]);

  // What an answer says of the whole list stands until the next first page, so that nothing above it jumps.
  const [pageData, setPageData] = useState<Answer>();
  if (first && first.answer !== pageData) setPageData(first.answer);

  // A failure counts until there is an answer, also while it is tried again.
  const [isFailedFetchFeeds, setIsFailed] = useState(false);
  if (!isLoading && isFailedFetchFeeds !== Boolean(error)) setIsFailed(Boolean(error));

  const latestState = useLatest({ queryKey, isFailedFetchFeeds, pages });
  const [actions] = useState(() => {
    /** Empties the list and begins anew. */
    const refetch = () => {
      const { queryKey, pages } = latestState.current;
      // That a later page has failed says nothing of the new first one.
      if (pages.pages.length > 0) setIsFailed(false);
      return client.resetQueries({ queryKey, exact: true });
    };

    /** For the end of the list: asks for one page at a time, and for none behind the end or after a failure. */
    const fetchNextPage = () => {
      if (!latestState.current.isFailedFetchFeeds) latestState.current.pages.loadMore();
    };

    /** Repeats what has failed: the first page, or the one behind the last. */
    const retry = () => {
      // The second tap of a double tap would press what has come by then.
      noteChangeUnderFinger();
      const { pages } = latestState.current;
      if (pages.hasFailedToLoadMore) pages.retry();
      else refetch();
    };
    return { refetch, fetchNextPage, retry };
  });

  const loadedPages = pages.pages;
  const listByPage = useMemo(
    () => (loadedPages.length > 0 ? loadedPages.map(({ page }) => page) : NO_PAGES),
    [loadedPages],
  );
  const last = pages.pages.at(-1)?.answer;
  return {
    ...actions,
    listByPage,
    /** The items of all pages. */
    list: pages.items,
    /** A page is on its way: the first one as long as there is no `cursor`. */
    isLoading,
    /** Of the latest answer. */
    cursor: last?.nextCursor,
    abTestConfig: last?.abTestConfig,
    lastAnswer: last,
    pageData,
    isFailedFetchFeeds,
  };
}

export type PagedFeed<Item extends object> = ReturnType<typeof usePagedFeed<FeedAnswer, Item>>;
