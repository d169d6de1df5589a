import { queryOptions } from '@tanstack/react-query';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import { FETCH_METHOD, GET_SUBCATEGORIES_BY_CATEGORY } from '@/cx/shared/cxConstants';
import { demandFound } from '@/cx/shared/helpCenterResourceActions';
import { helpCenterService } from '@/cx/shared/helpCenterService';
import { demandContent } from '@/shared/queries/noContent';

export interface CategoryPageData {
  title?: string;
  /** What the category belongs to; each slug joins product and anchor by "+". */
  parents?: { slug?: string; title?: string }[];
  categories?: { title: string; articles?: ArticleDrillDownItem[] }[];
  /** "FAILED" where there is no such category. */
  state?: string;
}

export const categoryQuery = (lang: string | null, country: string | null, slug: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'category', lang, country, slug],
    async queryFn() {
      const { data } = await helpCenterService.fetch<CategoryPageData | null>(
        FETCH_METHOD,
        GET_SUBCATEGORIES_BY_CATEGORY,
        { lang, country, slug },
      );
      return demandFound(demandContent(data));
    },
  });
