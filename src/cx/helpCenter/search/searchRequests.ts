import { queryOptions } from '@tanstack/react-query';
import type { SearchResultCategory } from '@/cx/helpcenter-kit/SearchFilterCategory';
import { GET_POPULAR_KEYWORD, GET_SEARCH_RESULT } from '@/cx/shared/cxConstants';
import { getReadable } from '@/cx/shared/helpCenterProductActions';
import { helpCenterRequest } from '@/cx/shared/helpCenterService';

export interface SearchResultArticle {
  /** Product, anchor, category, sub-category and article, joined by "+". */
  slug: string;
  title: string;
  /** The title of the category that it is found under. */
  category?: string;
  /** Where it stands in the help center, in words. */
  breadcrumb?: string;
}

export interface SearchAnswer {
  articles?: SearchResultArticle[];
  categories?: SearchResultCategory[];
}

const fetchPopularKeywords = helpCenterRequest<object, { popularKeywords?: string[] }>(
  GET_POPULAR_KEYWORD,
);

export const popularKeywordsQuery = (lang: string | null, country: string | null) =>
  queryOptions({
    queryKey: ['helpCenter', 'popularKeywords', lang, country],
    queryFn: async () =>
      (await fetchPopularKeywords({ lang, country, appCode: '' })).popularKeywords ?? [],
  });

const fetchSearchResult = helpCenterRequest<object, SearchAnswer>(GET_SEARCH_RESULT);

export async function actionFetchSearchResult(
  lang: string | null,
  country: string | null,
  query: string,
): Promise<SearchAnswer> {
  const found = await fetchSearchResult({ lang, country, query, more: true });
  // What has no name can't be shown.
  return {
    articles: getReadable(found.articles),
    categories: found.categories?.filter(({ title }) => title),
  };
}
