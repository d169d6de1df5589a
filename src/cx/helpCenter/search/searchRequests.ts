import { queryOptions } from '@tanstack/react-query';
import type { SearchResultCategory } from '@/cx/helpcenter-kit/SearchFilterCategory';
import { FETCH_METHOD, GET_POPULAR_KEYWORD, GET_SEARCH_RESULT } from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';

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

export const popularKeywordsQuery = (lang: string | null, country: string | null) =>
  queryOptions({
    queryKey: ['helpCenter', 'popularKeywords', lang, country],
    async queryFn() {
      const { data } = await helpCenterService.fetch<{ popularKeywords?: string[] } | null>(
        FETCH_METHOD,
        GET_POPULAR_KEYWORD,
        { lang, country, appCode: '' },
      );
      return data?.popularKeywords ?? [];
    },
  });

export async function actionFetchSearchResult(
  lang: string | null,
  country: string | null,
  query: string,
) {
  const { data } = await helpCenterService.fetch<SearchAnswer | null>(
    FETCH_METHOD,
    GET_SEARCH_RESULT,
    { lang, country, query, more: true },
  );
  // What has no name can't be shown.
  return (
    data && {
      articles: data.articles?.filter(({ slug, title }) => slug && title),
      categories: data.categories?.filter(({ title }) => title),
    }
  );
}
