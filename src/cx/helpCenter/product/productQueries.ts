import { queryOptions } from '@tanstack/react-query';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import { getReadable } from '@/cx/shared/helpCenterProductActions';
import {
  actionFetchAnchorByProduct,
  actionFetchContentResource,
  actionFetchFaqArticles,
  actionFetchImageResource,
  actionFetchSelfServiceButtonList,
} from '@/cx/shared/helpCenterResourceActions';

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

/** What lacks a slug has no page to open. The first topic lies open by itself. */
const getReadableTopics = (topics: ProductAnchor[]): ProductAnchor[] =>
  topics
    .filter(({ slug }, place) => slug || place === 0)
    .map(({ subCategories = [], ...topic }) => ({
      ...topic,
      subCategories: subCategories
        .filter(({ slug }) => slug)
        .map((block) => ({ ...block, articles: getReadable(block.articles) })),
    }));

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
      const { title = '', categories = [] } = anchors;
      return { title, categories: getReadableTopics(categories), buttons, faqTitle, faqImage };
    },
  });

export const productFaqQuery = (lang: string | null, country: string | null, slug: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'productFaq', lang, country, slug],
    queryFn: async () => getReadable(await actionFetchFaqArticles({ lang, country, slug })),
  });
