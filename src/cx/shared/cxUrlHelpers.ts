export { toWebLink as generateShareableUrl } from '@/shared/links/productWebSite';

/** The link with a query of all parameters that have a value. */
export function generateUrlWithQueryString(url: string, params: Record<string, unknown>): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${url}?${pairs.join('&')}`;
}
