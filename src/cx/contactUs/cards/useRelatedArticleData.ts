import { useQuery } from '@tanstack/react-query';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { actionFetchProductRelatedFaq, getReadable } from '@/cx/shared/helpCenterProductActions';

const DEFAULT = 'DEFAULT';
const MAX_RELATED_ARTICLES = 3;
const NO_ARTICLES: FaqArticle[] = [];

interface RelatedArticleOptions {
  /** Without both of these there is nothing that articles could relate to. */
  transactionStatus?: string | null;
  productType?: string | null;
  lang: string | null;
  country: string | null;
  defaultFaqList?: FaqArticle[];
}

/** The articles of a card: those on its booking's product and status, or else the default ones. */
export function useRelatedArticleData({
  transactionStatus: givenStatus,
  productType: givenProduct,
  lang,
  country,
  defaultFaqList = NO_ARTICLES,
}: RelatedArticleOptions) {
  const transactionStatus = givenStatus || DEFAULT;
  const productType = givenProduct || DEFAULT;
  const isDefault = transactionStatus === DEFAULT || productType === DEFAULT;

  const { data: related, isLoading } = useQuery({
    queryKey: [transactionStatus, productType, lang],
    enabled: !isDefault,
    retry: 0,
    async queryFn(): Promise<FaqArticle[] | null> {
      const request = { lang, country, productType, transactionStatus };
      const { data } = await actionFetchProductRelatedFaq(request);
      const articles = getReadable(data?.results).slice(0, MAX_RELATED_ARTICLES);
      return articles.length > 0 ? articles : null;
    },
  });
  if (isDefault) return { data: defaultFaqList, isLoading };
  if (related === undefined) return { data: NO_ARTICLES, isLoading };
  // The default articles may come later than the answer, so they are no part of it.
  return { data: related ?? defaultFaqList.slice(0, MAX_RELATED_ARTICLES), isLoading };
}
