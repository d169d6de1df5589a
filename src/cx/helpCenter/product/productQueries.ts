import { queryOptions } from '@tanstack/react-query';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import {
  actionFetchAnchorByProduct,
  actionFetchContentResource,
  actionFetchFaqArticles,
  actionFetchImageResource,
  actionFetchSelfServiceButtonList,
} from '@/cx/shared/helpCenterResourceActions';
import { demandContent } from '@/shared/queries/noContent';

/** The articles on one part of a topic. */
export interface SubCategoryBlock {
  /** Product, topic and block, joined by "+". */
  slug: string;
  title: string;
  imageUrl?: string;
  articles?: ArticleDrillDownItem[];
}

/** A topic of a product. */
export interface ProductAnchor {
  /** Product and topic, joined by "+". */
  slug: string;
  title: string;
  /** Whether its blocks lead to further articles. */
  showMoreArticles?: boolean;
  subCategories?: SubCategoryBlock[];
}

export interface ProductAnchors {
  title?: string;
  categories?: ProductAnchor[];
  /** "FAILED" where there is no such product. */
  state?: string;
}

export const productQuery = (lang: string | null, country: string | null, slug: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'product', lang, country, slug],
    async queryFn() {
      const [anchors, buttons = [], faqTitle = '', faqImage] = await Promise.all([
        actionFetchAnchorByProduct<ProductAnchors>({ lang, country, slug }),
        actionFetchSelfServiceButtonList(slug),
        actionFetchContentResource(),
        actionFetchImageResource(),
      ]);
      const { title = '', categories = [] } = demandContent(anchors);
      return { title, categories, buttons, faqTitle, faqImage };
    },
  });

export const productFaqQuery = (lang: string | null, country: string | null, slug: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'productFaq', lang, country, slug],
    queryFn: async () => (await actionFetchFaqArticles({ lang, country, slug })) ?? [],
  });
