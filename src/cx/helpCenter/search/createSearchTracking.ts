import { createPageTracking, getEntryPoint } from '@/cx/helpCenter/createPageTracking';
import {
  AMPLITUDE_EVENT_TYPE,
  DEEPLINK_HELPCENTER,
  DEEPLINK_HELPCENTER_SEARCH_PATH,
  EVENT_SOURCE,
  EVENT_TYPE,
  PAGE_NAME,
} from '@/cx/shared/cxConstants';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import type { SearchResultArticle } from './searchRequests';

const SEPARATOR = ' | ';

const describeArticles = (articles: SearchResultArticle[]) => ({
  articleList: articles.map(({ title }) => title).join(SEPARATOR),
  articleIdList: articles.map(({ slug }) => slug).join(SEPARATOR),
});

/** What the page shows at the moment of an event. */
export interface SearchSituation extends CxPageProps {
  keyword: string;
  activeCategory: string;
  /** Whether the keyword is long enough to search by. */
  isSearched: boolean;
  /** All that was found, and what the chosen category leaves of it. */
  found: SearchResultArticle[];
  shown: SearchResultArticle[];
}

export function createSearchTracking(latest: { current: SearchSituation }) {
  const tracking = createPageTracking(latest, PAGE_NAME.SEARCH);

  const trackActivity = (eventSource: string, fields: object) => {
    tracking.trackActivity({
      eventType: EVENT_TYPE.HCN_SEARCH,
      deepLinkURL: `${DEEPLINK_HELPCENTER}/${DEEPLINK_HELPCENTER_SEARCH_PATH}`,
      entryPoint: getEntryPoint(latest.current.navigation),
      eventSource,
      ...fields,
    });
  };

  const trackSegment = (eventAction: string, fields: object) => {
    const { HCN_SEARCH, HCN_SEARCH_RESULT } = AMPLITUDE_EVENT_TYPE;
    const eventType = latest.current.isSearched ? HCN_SEARCH_RESULT : HCN_SEARCH;
    tracking.trackLanding({ eventType, eventAction, ...fields });
  };

  return {
    reportOpened(popularKeywords: string[]) {
      const articleList = popularKeywords.map((word) => `TOP_KEYWORD_${word}${SEPARATOR}`).join('');
      trackActivity(EVENT_SOURCE.LOAD_SEARCH_RESULT_PAGE, { articleList });
    },

    reportCleared() {
      trackActivity(EVENT_SOURCE.CLEAR_KEYWORD, { keyword: latest.current.keyword });
    },

    reportPopularKeyword(keyword: string) {
      trackSegment(EVENT_SOURCE.CLICK_POPULAR_KEYWORD, { keyword });
    },

    reportFound(articles: SearchResultArticle[], isPopularKeyword: boolean) {
      const { keyword, activeCategory } = latest.current;
      const search = { ...describeArticles(articles), keyword };
      if (isPopularKeyword) trackActivity(EVENT_SOURCE.CLICK_POPULAR_KEYWORD, search);
      trackActivity(EVENT_SOURCE.LOAD_SEARCH_RESULT_PAGE, { ...search, activeCategory });
      trackActivity(EVENT_SOURCE.FILL_KEYWORD, search);
    },

    reportCategory(category: string, articles: SearchResultArticle[]) {
      const { keyword, activeCategory } = latest.current;
      trackActivity(EVENT_SOURCE.CLICK_CATEGORY, {
        // The tables know the field by this name.
        cateoryClicked: category,
        activeCategory,
        keyword,
        ...describeArticles(articles),
      });
    },

    reportChosen({ title, slug }: SearchResultArticle) {
      const { keyword, activeCategory, found, shown } = latest.current;
      const rankIn = (articles: SearchResultArticle[]) =>
        `${articles.findIndex((article) => article.title === title) + 1}-${articles.length}`;
      const choice = { keyword, chosenResult: title };
      trackActivity(EVENT_SOURCE.CLICK_ARTICLE_IN_SEARCH_RESULT, {
        ...choice,
        articleId: slug,
        ...describeArticles(shown),
        rank: `${rankIn(found)}||${rankIn(shown)}`,
        activeCategory,
      });
      trackSegment(EVENT_SOURCE.CLICK_ARTICLE_IN_SEARCH_RESULT, choice);
    },
  };
}
