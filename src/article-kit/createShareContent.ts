import { linkingUtils } from '@/shared/links/linkingUtils';
import { DEEPLINK_SCHEME, MOBILE_WEB_URL } from '@/shared/links/productWebSite';

/** What the share sheet gets of an article's link: its web page, which opens for everybody. */
export function createShareContent(link: string): { url: string; message: string } {
  const url = link.replace(DEEPLINK_SCHEME, MOBILE_WEB_URL);
  return { url, message: linkingUtils.generateShareMessage(url) };
}
