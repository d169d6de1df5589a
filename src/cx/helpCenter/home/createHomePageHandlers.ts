/*
 * Makes the functions that the landing page's controls and its bookings request call. They read
 * the page's situation from a ref at the moment of the call, so they can be made once and still
 * see the newest values; the caller has to keep that ref up to date. Presses that lead elsewhere
 * are tracked first and then navigate. A card in view, or a failed bookings request with older
 * bookings at hand, goes through openTransaction, which tracks only when the articles have really
 * come.
 */
import type { RefObject } from 'react';
import { createPageTracking, getEntryPoint } from '@/cx/helpCenter/createPageTracking';
import { getArticleParams, openArticle } from '@/cx/helpCenter/openArticle';
import {
  CLICK_ACTION,
  DEEPLINK_CONTACTUS,
  DEEPLINK_HELPCENTER,
  DEEPLINK_HELPCENTER_SEARCH_PATH,
  EVENT_SOURCE,
  PAGE_NAME,
  QUERY_SOURCE,
  ROUTE_HELPCENTER_PRODUCT,
  ROUTE_HELPCENTER_SEARCH,
} from '@/cx/shared/cxConstants';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import type { HelpCenterProduct } from '@/cx/shared/productListQuery';
import type { TrackSpec } from '@/cx/shared/trackPage';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { HomePageTransaction } from './homePageQueries';

/** What the handlers read at the moment of a press. */
interface HomePageSituation extends TrackSpec {
  navigation: CompatNavigation;
  /**
   * The articles on the page now: the related ones, or the popular ones where there are no related
   * ones.
   */
  faqList: FaqArticle[];
  isDefaultFaq: boolean;
  isShowFaq: boolean;
  /**
   * The slug that useRelatedArticles found in the product data, not a booking type such as
   * "FLIGHT". Undefined before a transaction has been opened, or if its type has no slug there.
   */
  productType?: string;
  /**
   * Follows the card in view. openTransaction alone doesn't change it.
   */
  activeBookingId: string;
  transactionListResult: HomePageTransaction[];
}

interface HomePageActions {
  setPopupShow: (isShown: boolean) => void;
  setIsShowFaq: (isShown: boolean) => void;
  setActiveBookingId: (bookingId: string) => void;
  /** Resolves with whether the articles are shown. */
  showRelatedArticles: (transaction: HomePageTransaction) => Promise<boolean>;
}

const SEARCH_LINK = `${DEEPLINK_HELPCENTER}/${DEEPLINK_HELPCENTER_SEARCH_PATH}`;
const CONTACT_US_LINK = `${DEEPLINK_CONTACTUS}?source=${QUERY_SOURCE.HC_LANDING_PAGE}`;

/** Where each press on the page leads. Made once, so that no list is drawn anew. */
export function createHomePageHandlers(
  latest: RefObject<HomePageSituation>,
  { setPopupShow, setIsShowFaq, setActiveBookingId, showRelatedArticles }: HomePageActions,
) {
  // Gets the ref and not latest.current: this runs once, so a copy taken here would stay as the
  // first render had it.
  const { trackActivity, trackLanding } = createPageTracking(latest, PAGE_NAME.HOMEPAGE);

  /** Shows the articles on a transaction; resolves with whether they came. */
  async function openTransaction(transaction: HomePageTransaction): Promise<boolean> {
    // Taken before the request, because afterwards faqList may already hold the new articles, and
    // the event is to tell what was seen until then.
    const relatedArticleSeen = JSON.stringify(latest.current.faqList);
    // False if the request failed, and also if another card was opened meanwhile. Either way
    // nothing is tracked.
    if (!(await showRelatedArticles(transaction))) return false;
    const { getParam } = latest.current.navigation;
    const entryPoint = getEntryPoint(latest.current.navigation);
    // Where getEntryPoint gives nothing, the spread adds no entryPoint key at all.
    trackActivity({
      eventSource: EVENT_SOURCE.LOAD_PAGE,
      deepLinkURL: getParam('deepLinkURL'),
      relatedArticleSeen,
      ...(entryPoint && { entryPoint }),
    });
    trackLanding({ eventAction: EVENT_SOURCE.LOAD_PAGE });
    return true;
  }

  return {
    openTransaction,

    /** Another card has come into view. */
    async handleOnViewableItemsChangedLastTransaction(index: number) {
      // Read before anything is awaited, so the swipe event below carries the product and articles
      // of the card that was left. After a swipe from a flight to a hotel it names the flight's
      // slug.
      const { productType, faqList, transactionListResult } = latest.current;
      const transaction = transactionListResult[index];
      // The index may point past the list, such as 0 when it is empty; then the active booking
      // stays as it was.
      if (!transaction) return;
      // Set before the wait, so that it belongs to the new card even if its articles fail. A
      // booking still being made has no id and gives ''.
      setActiveBookingId(transaction.bookingId ?? '');
      if (!(await openTransaction(transaction))) return;
      trackActivity({
        eventSource: EVENT_SOURCE.SWIPE_PRODUCT,
        deepLinkURL: DEEPLINK_HELPCENTER,
        productType,
        relatedArticleSeen: JSON.stringify(faqList),
      });
    },

    handleLastTransactionsError() {
      trackActivity({
        eventSource: EVENT_SOURCE.TIMEOUT_LAST_TRANSACTION,
        deepLinkURL: DEEPLINK_HELPCENTER,
      });
      // Those of an earlier visit are still there.
      const [first] = latest.current.transactionListResult;
      // Besides showing its articles, this ends the loading state: with transactions in the list,
      // the view hook counts the articles as loading until one request for related ones has
      // settled.
      if (first) openTransaction(first);
    },

    handlePopupProduct: setPopupShow,

    handlePressSearch() {
      trackActivity({ eventSource: EVENT_SOURCE.TAP_SEARCH, deepLinkURL: SEARCH_LINK });
      trackLanding({ eventAction: EVENT_SOURCE.TAP_SEARCH });
      latest.current.navigation.push(ROUTE_HELPCENTER_SEARCH);
    },

    handlePressOtherArticle() {
      const { navigation, productType } = latest.current;
      trackActivity({
        deepLinkURL: SEARCH_LINK,
        eventSource: EVENT_SOURCE.CLICK_OTHER_PROBLEM,
        productType,
      });
      navigation.push(ROUTE_HELPCENTER_SEARCH);
    },

    /** Folds the articles below the transactions, or unfolds them. */
    handleOnPressLastTransaction() {
      // isShowFaq is the state before the press, and the setter below doesn't change this copy. If
      // it is true, the press folds the articles, hence 'Closed'.
      const { isShowFaq, productType, faqList } = latest.current;
      // The second tap of a double tap would fold them back.
      noteChangeUnderFinger();
      setIsShowFaq(!isShowFaq);
      trackActivity({
        eventSource: EVENT_SOURCE.EXPAND_RELATED_ARTICLE,
        deepLinkURL: DEEPLINK_HELPCENTER,
        productType,
        relatedArticleSeen: JSON.stringify(faqList),
        relatedArticleDisplayState: isShowFaq ? 'Closed' : 'Open',
      });
    },

    handlePressArticle(slug: string, articleRank: number) {
      const { navigation, isDefaultFaq, faqList, productType, activeBookingId } = latest.current;
      const { deepLinkURL } = getArticleParams(slug);
      // Goes by whether a transaction is open, not by which articles are listed: popular ones
      // standing in for an empty related list count as CLICK_RELATED_ARTICLE.
      const eventSource = isDefaultFaq
        ? EVENT_SOURCE.CLICK_FAQ
        : EVENT_SOURCE.CLICK_RELATED_ARTICLE;
      trackActivity({
        deepLinkURL,
        eventSource,
        relatedArticleSeen: JSON.stringify(faqList),
        productType: isDefaultFaq ? null : productType,
        articleRank,
      });
      trackLanding({ eventAction: eventSource, bookingId: isDefaultFaq ? null : activeBookingId });
      openArticle(navigation, slug);
    },

    handlePressProduct({ slug }: HelpCenterProduct, fromPopup = false) {
      trackActivity({
        deepLinkURL: `${DEEPLINK_HELPCENTER}/${slug}`,
        eventSource: EVENT_SOURCE.CLICK,
      });
      trackLanding({
        eventAction: fromPopup ? EVENT_SOURCE.CLICK_PRODUCT : EVENT_SOURCE.CLICK_PRODUCT_HOME,
      });
      latest.current.navigation.push(ROUTE_HELPCENTER_PRODUCT, { product: slug });
      // The push leaves this page's state alone, so without this the popup would still be open on
      // the way back.
      if (fromPopup) setPopupShow(false);
    },

    handleClickContactUs() {
      trackActivity({
        eventSource: EVENT_SOURCE.CLICK,
        deepLinkURL: CONTACT_US_LINK,
        actionCategory: CLICK_ACTION.CONTACT_US,
      });
      trackLanding({ eventAction: EVENT_SOURCE.CLICK_CONTACT_US });
      deepLinkOpener.openURL(CONTACT_US_LINK);
    },
  };
}
