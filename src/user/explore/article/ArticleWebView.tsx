import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { isAndroid } from '@/platform/operatingSystem';
import { MOBILE_WEB_URL, PRODUCT_WEB_URL } from '@/shared/links/productWebSite';
import { WebPage } from '@/shared/web/WebPage';

interface ArticleWebViewProps {
  url: string;
  title?: string;
}

const isProductPage = (address: string) =>
  address.startsWith(PRODUCT_WEB_URL) || address.startsWith(MOBILE_WEB_URL);

/** An Android host has screens for the pages of our web site. */
function mayLoad(address: string): boolean {
  if (!isAndroid() || !isProductPage(address)) return true;
  deepLinkOpener.openURL(address);
  return false;
}

/** An article that is a page of the web. */
export const ArticleWebView = ({ url, title = '' }: ArticleWebViewProps) => (
  <WebPage uri={url} title={title} withSession mayLoad={mayLoad} />
);
