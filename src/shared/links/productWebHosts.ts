import { DEEPLINK_SCHEME, MOBILE_WEB_URL, PRODUCT_WEB_URL } from '@/shared/links/productWebSite';

export const STAGING_WEB_URL = 'https://www.staging.quorvanta.com/';

const webUrls = new Set([
  PRODUCT_WEB_URL,
  MOBILE_WEB_URL,
  STAGING_WEB_URL,
  'https://www.dev.quorvanta.com/',
  'https://m.dev.quorvanta.com/',
  'http://localhost:9200/',
]);

/** Each branch of the mobile web site has a development host of its own. */
const BRANCH_WEB_URL = /^https:\/\/m-[\w.-]+\.dev\.quorvanta\.com\/$/;

/**
 * The host of a page of the product's web site, and nothing for a page of anybody else. An address is split
 * before it is compared: a foreign one may begin like ours, or hide its host behind a user's name.
 */
export function getProductWebHost(url: string): string | undefined {
  const [webUrl, host] = /^https?:\/\/([\w.:-]+)\//.exec(url) ?? [];
  const isOurs = webUrl !== undefined && (webUrls.has(webUrl) || BRANCH_WEB_URL.test(webUrl));
  return isOurs ? host : undefined;
}

/** Whether an address belongs to the product: a link of the app, or a page of its web site. */
export const isQuorvantaUrl = (url: string): boolean =>
  url.startsWith(DEEPLINK_SCHEME) || getProductWebHost(url) !== undefined;
