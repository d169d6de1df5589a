export { toWebLink as generateShareableUrl } from '@/shared/links/productWebSite';

/** Also escapes the signs that `encodeURIComponent` leaves: some who read a link take them for its end. */
const escapeQueryValue = (text: string): string =>
  encodeURIComponent(text).replace(
    /['()!*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** The link with a query of all parameters that have a value. */
export function generateUrlWithQueryString(url: string, params: Record<string, unknown>): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${escapeQueryValue(String(value))}`);
  return `${url}?${pairs.join('&')}`;
}

/** A route parameter stands as it stood in the link, which may be escaped wrongly. */
export function unescapeRouteParam(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
