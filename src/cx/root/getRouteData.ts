import {
  DEEPLINK_AGENT_SURVEY_PATH,
  DEEPLINK_CALL_INTERMEDIARY_PATH,
  DEEPLINK_CONTACTUS_CALL_PATH,
  DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT_PATH,
  DEEPLINK_CONTACTUS_PATH,
  DEEPLINK_HELP_PATH,
  DEEPLINK_HELPCENTER_ARTICLE_DETAIL_PATH,
  DEEPLINK_HELPCENTER_SEARCH_PATH,
  DEEPLINK_PIF_IMPORTANTNOTICE_PATH,
  DEEPLINK_PRE_INTERACTION_FORM_PATH,
  ROUTE_AGENT_SURVEY_PAGE,
  ROUTE_CONTACTUS_CALL_INTERMEDIARY_PAGE,
  ROUTE_CONTACTUS_CALLPAGE,
  ROUTE_CONTACTUS_CHAT_ENTRY_POINT_PAGE,
  ROUTE_CONTACTUS_LANDINGPAGE,
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
  ROUTE_HELPCENTER_CATEGORY,
  ROUTE_HELPCENTER_HOMEPAGE,
  ROUTE_HELPCENTER_PRODUCT,
  ROUTE_HELPCENTER_SEARCH,
  ROUTE_PIF_IMPORTANTNOTICE,
  ROUTE_PIF_LANDINGPAGE,
} from '@/cx/shared/cxConstants';
import { findLinkPath } from '@/shared/links/findLinkPath';
import { getParams } from '@/shared/links/linkingUtils';

/** Texts stand in these as they stood in the link: nothing is decoded. */
export interface CxRouteParams {
  deepLinkURL?: string;
  product?: string;
  anchor?: string;
  category?: string;
  subCategory?: string;
  article?: string;
  queryString?: Record<string, string | undefined>;
}

export interface CxRouteData {
  routeName: string;
  params: CxRouteParams & Record<string, unknown>;
}

type LinkFields = Pick<CxRouteParams, 'deepLinkURL' | 'queryString'>;
type LinkField = keyof LinkFields;

/** Links of two parts that open a page of their own, with what the page is told of the link. */
const pairs: Record<string, [routeName: string, fields: LinkField[]] | undefined> = {
  [`${DEEPLINK_HELP_PATH}/${DEEPLINK_HELPCENTER_SEARCH_PATH}`]: [
    ROUTE_HELPCENTER_SEARCH,
    ['queryString'],
  ],
  [`${DEEPLINK_HELP_PATH}/${DEEPLINK_PRE_INTERACTION_FORM_PATH}`]: [
    ROUTE_PIF_LANDINGPAGE,
    ['queryString'],
  ],
  [`${DEEPLINK_HELP_PATH}/${DEEPLINK_PIF_IMPORTANTNOTICE_PATH}`]: [
    ROUTE_PIF_IMPORTANTNOTICE,
    ['queryString'],
  ],
  [`${DEEPLINK_CONTACTUS_PATH}/${DEEPLINK_CONTACTUS_CALL_PATH}`]: [ROUTE_CONTACTUS_CALLPAGE, []],
  [`${DEEPLINK_CONTACTUS_PATH}/${DEEPLINK_CONTACTUS_CHAT_ENTRY_POINT_PATH}`]: [
    ROUTE_CONTACTUS_CHAT_ENTRY_POINT_PAGE,
    [],
  ],
  [`${DEEPLINK_CONTACTUS_PATH}/${DEEPLINK_AGENT_SURVEY_PATH}`]: [
    ROUTE_AGENT_SURVEY_PAGE,
    ['deepLinkURL', 'queryString'],
  ],
  [`${DEEPLINK_CONTACTUS_PATH}/${DEEPLINK_CALL_INTERMEDIARY_PATH}`]: [
    ROUTE_CONTACTUS_CALL_INTERMEDIARY_PAGE,
    ['deepLinkURL', 'queryString'],
  ],
};

/** The page that a link of the app or of the web site opens; a link of any other kind opens the home page. */
export function getRouteData(deepLinkURL?: string | null): CxRouteData {
  const rest = deepLinkURL ? findLinkPath(deepLinkURL) : undefined;
  if (!deepLinkURL || rest === undefined) {
    return { routeName: ROUTE_HELPCENTER_HOMEPAGE, params: {} };
  }
  const [wholePath, query = ''] = rest.split('?');
  const path = wholePath.replace(/\/$/, '');
  const segments = path.split('/');
  const [first, product, anchor, category, subCategory] = segments;
  const link = { deepLinkURL, queryString: readQuery(query) };

  switch (segments.length) {
    case 1: {
      const isContactUs = first.toLowerCase() === DEEPLINK_CONTACTUS_PATH;
      return {
        routeName: isContactUs ? ROUTE_CONTACTUS_LANDINGPAGE : ROUTE_HELPCENTER_HOMEPAGE,
        params: link,
      };
    }
    case 2: {
      const [routeName, fields] = pairs[path.toLowerCase()] ?? [];
      if (!routeName) {
        return { routeName: ROUTE_HELPCENTER_PRODUCT, params: { ...link, product } };
      }
      return {
        routeName,
        params: Object.fromEntries(fields?.map((field) => [field, link[field]]) ?? []),
      };
    }
    case 3:
      return { routeName: ROUTE_HELPCENTER_PRODUCT, params: { deepLinkURL, product, anchor } };
    case 4:
      return {
        routeName: ROUTE_HELPCENTER_CATEGORY,
        params: { deepLinkURL, product, anchor, category },
      };
    case 5:
      return {
        routeName: ROUTE_HELPCENTER_ARTICLE_DETAIL,
        params: { ...link, product, anchor, category, subCategory },
      };
    case 6:
      return {
        routeName: ROUTE_HELPCENTER_ARTICLE_DETAIL,
        params: { ...link, ...getParams(path, DEEPLINK_HELPCENTER_ARTICLE_DETAIL_PATH) },
      };
    default:
      return { routeName: ROUTE_HELPCENTER_HOMEPAGE, params: {} };
  }
}

/** A later value of a name takes the place of an earlier one. */
function readQuery(query: string): Record<string, string | undefined> {
  if (!query) return {};
  return Object.fromEntries(
    query.split('&').map((pair) => {
      const [name, value] = pair.split('=');
      return [name, value];
    }),
  );
}
