import { useEffect, useRef, useState } from 'react';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { ARTICLES_PER_PAGE } from '@/user/explore/article/articleActions';
import type { CategoryContent } from '@/user/explore/article/articleFeed';
import { showRequestFailure } from '@/user/explore/article/showRequestFailure';

interface Place {
  /** The first one is 1. */
  page: number;
  filter: string[];
}

const start: Place = { page: 1, filter: [] };

/**
 * Turns the pages of a list whose first one is there. Number and filter change with the press; when the page doesn't
 * come, those that belong to the articles in view are back. Only the latest request counts.
 */
export function usePagedArticles(
  firstPage: CategoryContent,
  fetchPage: (place: Place) => Promise<CategoryContent>,
) {
  const [shown, setShown] = useState({ ...firstPage, ...start });
  const [wanted, setWanted] = useState<Place>();
  const latest = useRef<Place>(undefined);
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  const { page, filter } = wanted ?? shown;

  /** Resolves with the page, or with nothing when it isn't shown. */
  async function open(change: Partial<Place>): Promise<CategoryContent | undefined> {
    const place = { page, filter, ...change };
    latest.current = place;
    setWanted(place);
    // The second tap of a double tap would press what takes the list's place.
    noteChangeUnderFinger();
    try {
      const { articles, total } = await fetchPage(place);
      if (latest.current !== place) return undefined;
      setShown({ articles, total, ...place });
      setWanted(undefined);
      return { articles, total };
    } catch {
      if (latest.current !== place) return undefined;
      setWanted(undefined);
      showRequestFailure();
      return undefined;
    }
  }

  return {
    articles: shown.articles,
    pageCount: Math.ceil((shown.total ?? 0) / ARTICLES_PER_PAGE),
    page,
    filter,
    isFetching: wanted !== undefined,
    open,
  };
}
