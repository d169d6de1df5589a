import { deepLinkOpener } from '@/platform/deepLinkOpener';

/** Opens the page on which customers see to a refund by themselves, and tells it where they come from. */
export function openSelfServicePage(deeplink?: string): void {
  if (deeplink) deepLinkOpener.openURL(`${deeplink}?funnel_source=contactus`);
}
