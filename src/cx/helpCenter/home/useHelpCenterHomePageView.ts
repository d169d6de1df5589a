/*
 * Gathers the landing page's requests, state and handlers into the one object that the page draws.
 * When the bookings arrive, the first is opened through the handlers, and its related articles
 * take the place of the popular ones. The loading flags go through useLateParts, which tells what
 * has taken too long. Each render puts the current values into a ref, from which the handlers,
 * made only once, read them.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { type HelpCenterProduct, productListQuery } from '@/cx/shared/productListQuery';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { useLatest } from '@/platform/useLatest';
import { isWorthAnotherTry } from '@/shared/queries/queryClient';
import { useQueryCallbacks } from '@/shared/queries/useQueryCallbacks';
import { createHomePageHandlers } from './createHomePageHandlers';
import {
  faqListQuery,
  type HomePageTransaction,
  lastTransactionsQuery,
  type ProductDataByType,
  productDataQuery,
} from './homePageQueries';
import { useLateParts } from './useLateParts';
import { useRelatedArticles } from './useRelatedArticles';

export interface HomePageProps extends CxPageProps {
  isLoggedIn: boolean;
}

/**
 * One constant for each empty case: a new [] on each render would look like a change to memos and
 * effects that depend on it.
 */
const NO_ARTICLES: FaqArticle[] = [];
const NO_PRODUCTS: HelpCenterProduct[] = [];
const NO_PRODUCT_DATA: ProductDataByType = {};
const NO_TRANSACTIONS: HomePageTransaction[] = [];

/** What the help center's first page shows, and what its controls do. */
export function useHelpCenterHomePageView(props: HomePageProps) {
  const { lang, country, isLoggedIn } = props;
  const [popupShow, setPopupShow] = useState(false);
  const [isShowFaq, setIsShowFaq] = useState(true);
  const [activeBookingId, setActiveBookingId] = useState('');

  const client = useQueryClient();
  const popularFaq = useQuery(faqListQuery(lang, country));
  const productList = useQuery(productListQuery(lang ?? '', country ?? ''));
  const productData = useQuery(productDataQuery(lang, country));
  const lastTransactions = useQuery({
    ...lastTransactionsQuery(lang, country),
    enabled: isLoggedIn,
    // The products, which the transactions need, have had another try of their own.
    retry: (failureCount, error) =>
      error !== client.getQueryState(productDataQuery(lang, country).queryKey)?.error &&
      isWorthAnotherTry(failureCount, error),
  });
  const queries = [popularFaq, productList, productData];
  // When logged out, the bookings request is disabled and can't fail. Counted in, it would keep
  // the full-screen error from ever showing.
  const running = isLoggedIn ? [...queries, lastTransactions] : queries;

  const { related, showRelatedArticles } = useRelatedArticles({
    lang,
    country,
    productsDataList: productData.data ?? NO_PRODUCT_DATA,
  });
  // True until the first transaction is opened, as related is undefined till then.
  const isDefaultFaq = !related || !isLoggedIn;
  const popularArticles = popularFaq.data ?? NO_ARTICLES;
  const faqList = !isDefaultFaq && related.articles.length > 0 ? related.articles : popularArticles;
  // A disabled query still hands out cached data, so isLoggedIn is checked here too, or bookings
  // would stay on show after a logout.
  const transactionListResult = (isLoggedIn && lastTransactions.data) || NO_TRANSACTIONS;

  // With three bookings there and none opened yet, related is undefined and this is true. It turns
  // false when the first request ends, even in failure, and later swipes don't turn it back, since
  // isSettled is kept. Without bookings there is nothing to wait for.
  const areRelatedArticlesLoading =
    isLoggedIn &&
    (lastTransactions.isLoading || (transactionListResult.length > 0 && !related?.isSettled));
  const areArticlesLoading = popularFaq.isLoading || areRelatedArticlesLoading;
  const areBookingsLoading = isDefaultFaq && areRelatedArticlesLoading;
  // Bookings and articles are never both true: until a transaction is opened the wait counts as
  // one for the bookings, after that as one for the articles alone.
  const late = useLateParts({
    bookings: areBookingsLoading,
    articles: areArticlesLoading && !areBookingsLoading,
    products: productList.isLoading,
  });

  const latest = useLatest({
    ...props,
    isDefaultFaq,
    isShowFaq,
    faqList,
    activeBookingId,
    transactionListResult,
    productType: related?.productType,
  });
  // The initializer runs on the first render only. That is sound because what it captures lasts: a
  // ref, state setters and a function held in state. A prop captured here would go stale.
  const [{ openTransaction, ...handlers }] = useState(() =>
    createHomePageHandlers(latest, {
      setPopupShow,
      setIsShowFaq,
      setActiveBookingId,
      showRelatedArticles,
    }),
  );

  useQueryCallbacks(lastTransactions, {
    onSuccess([first]) {
      // An empty list opens nothing, and the popular articles stay.
      if (first) openTransaction(first);
    },
    onError: handlers.handleLastTransactionsError,
  });

  return {
    popupShow,
    isDefaultFaq,
    isShowFaq,
    error: running.every(({ isError }) => isError) ? popularFaq.error : null,
    areArticlesLoading,
    areProductsLoading: productList.isLoading,
    late,
    faqList,
    productsList: productList.data?.categories ?? NO_PRODUCTS,
    transactionListResult,
    ...handlers,
    handleRetry() {
      for (const { isError, refetch } of running) if (isError) refetch();
    },
  };
}
