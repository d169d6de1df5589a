const APP_PREFIX = 'quorvanta://p';

/** The path under which the backend knows the page of a link, with the link's query. */
export function parseDeepLink(link: string | undefined): string | undefined {
  if (link?.startsWith(APP_PREFIX)) return link.slice(APP_PREFIX.length);
  if (!link?.startsWith('http')) return undefined;
  const [address] = link.split(/[?#]/, 1);
  return link.slice(address.lastIndexOf('/'));
}
