import { useEffect, useRef, useState } from 'react';
import {
  actionFetchProductRelatedFaq,
  type FaqArticle,
  getReadable,
} from '@/cx/shared/helpCenterProductActions';
import { safeAwait } from '@/platform/safeAwait';
import { useLatest } from '@/platform/useLatest';
import type { HomePageTransaction, ProductDataByType } from './homePageQueries';

interface RelatedArticles {
  /** The product of the transaction whose articles were last asked for. */
  productType?: string;
  articles: FaqArticle[];
  /** Whether the first request has ended, with an answer or without. */
  isSettled: boolean;
}

interface RelatedArticlesOptions {
  lang: string | null;
  country: string | null;
  productsDataList: ProductDataByType;
}

/** The articles on one of the customer's transactions. Nothing until one has come into view. */
export function useRelatedArticles(options: RelatedArticlesOptions) {
  const latest = useLatest(options);
  const [related, setRelated] = useState<RelatedArticles>();
  const lastRequest = useRef(0);
  useEffect(
    () => () => {
      lastRequest.current += 1;
    },
    [],
  );

  /** Resolves with whether the articles are shown: a late answer belongs to a card that has gone. */
  const [showRelatedArticles] = useState(
    () =>
      async (transaction: HomePageTransaction): Promise<boolean> => {
        lastRequest.current += 1;
        const request = lastRequest.current;
        const { lang, country, productsDataList } = latest.current;
        const { productType, transactionStatus } = transaction;
        const slug = productsDataList[productType]?.productSlug;
        setRelated((previous) => ({
          articles: [],
          isSettled: false,
          ...previous,
          productType: slug,
        }));

        const [answer] = await safeAwait(
          actionFetchProductRelatedFaq({ lang, country, productType, transactionStatus }),
        );
        if (request !== lastRequest.current) return false;
        setRelated((previous) => ({
          productType: slug,
          articles: answer ? getReadable(answer.data?.results) : (previous?.articles ?? []),
          isSettled: true,
        }));
        return answer !== null;
      },
  );

  return { related, showRelatedArticles };
}
