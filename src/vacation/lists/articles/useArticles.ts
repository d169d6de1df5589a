import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { findReadable } from '@/article-kit/ArticleListItem';
import { usePages } from '@/shared/queries/usePages';
import { DEFAULT_LIST_CONTENT_ITEM_COUNT } from '@/vacation/shared/vacationConstants';
import { type ArticleChoice, type ArticleListResponse, fetchArticles } from './articleRequests';

/** How each root last listed articles. Its next list begins in the same way. */
const latestChoices = new WeakMap<Store, ArticleChoice>();

const nothingChosen: ArticleChoice = { filters: null, sortingFilter: null };

const readChoice = ({ filters, sortingFilter }: ArticleListResponse): ArticleChoice => ({
  filters: filters?.map((section) => ({ ...section, items: section.items ?? {} })) ?? null,
  sortingFilter: sortingFilter ?? null,
});

/** The articles of a place, or of all places, as they are filtered and sorted. */
export function useArticles(geoId: string | null) {
  const store = useStore();
  const [asked, setAsked] = useState(() => ({
    choice: latestChoices.get(store) ?? nothingChosen,
    /** The same choice, applied again, is another list. */
    turn: 0,
  }));
  const list = usePages({
    queryKey: ['vacation/articles', geoId, asked],
    start: { ...asked.choice, pageNo: 0 },
    fetchPage: (place) =>
      fetchArticles({ geoId, ...place, pageSize: DEFAULT_LIST_CONTENT_ITEM_COUNT }),
    getItems: ({ articleSection }) => findReadable(articleSection?.items),
    getNext: (answer) =>
      answer.nextPageNo ? { ...readChoice(answer), pageNo: answer.nextPageNo } : null,
  });

  const answer = list.pages.at(-1);
  useEffect(() => {
    if (answer) latestChoices.set(store, readChoice(answer));
  }, [store, answer]);

  return {
    ...list,
    /** What the backend has applied, with all that can be chosen. */
    choice: answer ? readChoice(answer) : asked.choice,
    /** Lists the articles anew. */
    apply: (choice: ArticleChoice) => setAsked(({ turn }) => ({ choice, turn: turn + 1 })),
  };
}
