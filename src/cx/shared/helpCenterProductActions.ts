/*
 * Builds the help center's requests for products, articles and bookings, and sifts the entries
 * that come back. An action hands a path and a body to `helpCenterService.fetch` and returns its
 * promise untouched, so failures and missing lists are left to the caller. The type arguments
 * describe the expected answer without checking it at run time.
 */
import {
  FETCH_METHOD,
  GET_HIGHLIGHTED_ARTICLES,
  GET_LAST_TRANSACTION,
  GET_PRODUCT_DATA,
  GET_PRODUCT_RELATED_ARTICLES,
  GET_PRODUCT_V2,
  USE_CASE,
} from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';

/**
 * An entry whose `title` or `slug` is empty is dropped by `getReadable`.
 */
export interface FaqArticle {
  title: string;
  /** Product, anchor, category, sub-category and article, joined by "+". */
  slug: string;
  /** The path below the help-center link. */
  deepLink?: string;
}

/**
 * Language and country can be null, as they are in the shared state until the host's settings have
 * been read.
 */
interface ProductRelatedFaqRequest {
  lang: string | null;
  country: string | null;
  productType: string;
  transactionStatus: string;
  appCode?: string;
}

/** Articles or products. One without a title or a place shows nothing that could be opened. */
export const getReadable = <Entry extends Pick<FaqArticle, 'title' | 'slug'>>(
  entries: Entry[] = [],
): Entry[] => entries.filter(({ title, slug }) => title && slug);

/**
 * `appCode` is part of the body even when the caller leaves it out. The products' shape is up to
 * the caller, who names it as the type argument.
 */
export const actionFetchProduct = <Products = unknown>(
  lang: string | null,
  country: string | null,
  appCode = '',
) =>
  helpCenterService.fetch<Products>(FETCH_METHOD, GET_PRODUCT_V2, {
    lang,
    country,
    appCode,
  });

/**
 * `articles` may be missing from the answer; `getReadable` turns that into an empty list.
 */
export const actionFetchDefaultFaq = (lang: string | null, country: string | null, appCode = '') =>
  helpCenterService.fetch<{ articles?: FaqArticle[] }>(FETCH_METHOD, GET_HIGHLIGHTED_ARTICLES, {
    lang,
    country,
    appCode,
  });

/** The customer's latest bookings. */
export const actionFetchLastTransaction = <Booking = { bookingType: string }>(limit = 5) =>
  helpCenterService.fetch<{ bookings?: Booking[] }>(FETCH_METHOD, GET_LAST_TRANSACTION, {
    limit,
    useCase: USE_CASE.HELP_CENTER,
  });

export const actionFetchProductRelatedFaq = ({
  lang,
  country,
  productType,
  transactionStatus,
  appCode = '',
}: ProductRelatedFaqRequest) =>
  helpCenterService.fetch<{ results?: FaqArticle[] }>(FETCH_METHOD, GET_PRODUCT_RELATED_ARTICLES, {
    lang,
    country,
    productType,
    transactionStatus,
    appCode,
  });

export const actionFetchProductData = <ProductData = unknown>() =>
  helpCenterService.fetch<ProductData>(FETCH_METHOD, GET_PRODUCT_DATA, {});
