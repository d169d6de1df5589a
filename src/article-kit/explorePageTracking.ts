import { isAndroid } from '@/platform/operatingSystem';
import type { ArticleEvent } from './ArticleTracker';
import { ARTICLE_TRACKING_NAME } from './articleTrackingData';

export const LogEventName = {
  EXPLORE_CLICK_SEARCH_BAR: 'EXPLORE CLICK SEARCH BAR',
  EXPLORE_CLICK_SEARCH_SUGGESTION_DEFAULT: 'EXPLORE CLICK SEARCH SUGGESTION DEFAULT',
  EXPLORE_CLICK_SEARCH_AUTOSUGGEST: 'EXPLORE CLICK SEARCH AUTOSUGGEST',
  EXPLORE_SEARCH_KEYWORDS: 'EXPLORE SEARCH KEYWORDS',
  EXPLORE_VISIT: 'EXPLORE VISIT',
  EXPLORE_PAGEVIEW: 'EXPLORE PAGEVIEW',
  EXPLORE_END_OF_PAGE: 'EXPLORE END OF PAGE',
  EXPLORE_SEEN_CONTENT: 'EXPLORE SEEN CONTENT',
  EXPLORE_CLICK_CONTENT: 'EXPLORE CLICK CONTENT',
  EXPLORE_CLICK_CATEGORY: 'EXPLORE CLICK CATEGORY',
  EXPLORE_CLICK_FILTER_SUBCATEGORY: 'EXPLORE CLICK FILTER SUBCATEGORY',
  EXPLORE_CLICK_WIDGET: 'EXPLORE CLICK WIDGET',
  EXPLORE_SWIPE_CONTENT: 'EXPLORE SWIPE CONTENT',
} as const;

/** Completes the events of one page: `ExplorePageTracker.track(trackHomepage({ eventName, eventItem }))`. */
const pageEvent =
  (pageName: string) =>
  (event: ArticleEvent): ArticleEvent => ({
    pageName,
    trackingName: ARTICLE_TRACKING_NAME,
    interface: isAndroid() ? 'ANDROID' : 'IOS',
    entryPoint: '',
    ...event,
  });

export const trackHomepage = pageEvent('HOMEPAGE');
export const trackCategoryPage = pageEvent('CATEGORY_PAGE');
export const trackSearchPage = pageEvent('SEARCH_PAGE');
export const trackStoryFeedPage = pageEvent('EXPLORE_FEED_PAGE');
