import { DEEPLINK_SCHEME, QUORVANTA_WEB_URL } from './cxConstants';

/** The page of the web site that shows what a link shows in the app. */
export const generateShareableUrl = (link: string): string =>
  // As a function, since a text could hold replacement patterns.
  link.replace(DEEPLINK_SCHEME, () => QUORVANTA_WEB_URL);

/** The link with a query of all parameters that have a value. */
export function generateUrlWithQueryString(url: string, params: Record<string, unknown>): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${url}?${pairs.join('&')}`;
}
