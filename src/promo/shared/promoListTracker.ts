import { TrackerBase } from '@/platform/tracking/TrackerBase';

type EventFields = Record<string, string | undefined>;

/** A kind of event. Its own fields go before those of the caller. */
const event =
  (eventName: string, eventAction: string, fixed?: EventFields) => (given: EventFields) =>
    TrackerBase.track({ ...given, pageName: 'PROMO_LIST', eventName, eventAction, ...fixed });

/** What customers see and press in the lists of promotions. */
export const promoListTracker = {
  trackVisit: event('VISIT', 'VISIT', { productTabLabel: 'ALL', sortBy: 'DEFAULT' }),
  trackLoad: event('LOAD', 'LOAD', { promoTabLabel: 'ALL', sortBy: 'DEFAULT' }),
  trackClickTab: event('TAB', 'CLICK', { productSubTabLabel: 'ALL', sortBy: 'DEFAULT' }),
  trackClickSubTab: event('SUB_TAB', 'CLICK'),
  trackSeenPromoBanner: event('PROMO_BANNER', 'SEEN'),
  trackClickPromoBanner: event('PROMO_BANNER', 'CLICK'),
  trackClickFilter: event('FILTER', 'CLICK'),
  trackClickSort: event('SORT', 'CLICK'),
  trackClickApplyFilter: event('APPLY_FILTER', 'CLICK'),
  trackClickSearchDefaultStatePage: event('SEARCH_DEFAULT_STATE_PAGE', 'CLICK', {
    productTabLabel: 'ALL',
  }),
  trackClickSearchAutosuggestResultPage: event('SEARCH_AUTOSUGGEST_SEARCH_RESULT_PAGE', 'CLICK', {
    productTabLabel: 'ALL',
  }),
};
