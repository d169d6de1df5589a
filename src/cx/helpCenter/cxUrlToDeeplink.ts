import { DEEPLINK_CONTACTUS_PATH, DEEPLINK_HELP_PATH } from '@/cx/shared/cxConstants';
import { DEEPLINK_SCHEME } from '@/shared/links/productWebSite';

const LOCALE = /^[a-z]{2}-[a-z]{2}$/i;

const isOfCustomerService = (segment: string) =>
  [DEEPLINK_HELP_PATH, DEEPLINK_CONTACTUS_PATH].some((path) =>
    segment.toLowerCase().startsWith(path),
  );

/** The in-app link of a page of the help center or of contact us, and nothing for any other page. */
export function cxUrlToDeeplink(url: unknown): string | undefined {
  if (typeof url !== 'string') return undefined;
  const path = url.replace(/^https?:\/\//, '').replace(/^[^/]*/, '');
  const segments = path.split('/').filter((segment) => segment && !LOCALE.test(segment));
  return segments.some(isOfCustomerService) ? DEEPLINK_SCHEME + segments.join('/') : undefined;
}
