import { openDocInAppBrowser, openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';

/** Opens a document or a page that the details of a plan lead to. */
export function openPlanLink(url: string): void {
  const open = url.includes('.pdf') ? openDocInAppBrowser : openLinkInAppBrowser;
  open(url);
}
