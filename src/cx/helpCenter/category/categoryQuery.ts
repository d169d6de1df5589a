import { queryOptions } from '@tanstack/react-query';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import { GET_SUBCATEGORIES_BY_CATEGORY } from '@/cx/shared/cxConstants';
import { demandFound } from '@/cx/shared/helpCenterResourceActions';
import { helpCenterRequest } from '@/cx/shared/helpCenterService';

export interface CategoryPageData {
  title?: string;
  /** What the category belongs to; each slug joins product and anchor by "+". */
  parents?: { slug?: string; title?: string }[];
  categories?: { title: string; articles?: ArticleDrillDownItem[] }[];
  /** "FAILED" where there is no such category. */
  state?: string;
}

const fetchCategory = helpCenterRequest<object, CategoryPageData>(GET_SUBCATEGORIES_BY_CATEGORY);

export const categoryQuery = (lang: string | null, country: string | null, slug: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'category', lang, country, slug],
    queryFn: async () => demandFound(await fetchCategory({ lang, country, slug })),
  });
