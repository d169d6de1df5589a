export { toWebLink as generateShareableUrl } from '@/shared/links/productWebSite';

/** The link with a query of all parameters that have a value. */
export function generateUrlWithQueryString(url: string, params: Record<string, unknown>): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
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
