import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { appendQueryString } from '@/shared/links/queryStringUtil';

/** Opens the page on which customers see to a refund by themselves, and tells it where they come from. */
export function openSelfServicePage(deeplink?: string): void {
  if (!deeplink) return;
  deepLinkOpener.openURL(appendQueryString(deeplink, { funnel_source: 'contactus' }));
}
