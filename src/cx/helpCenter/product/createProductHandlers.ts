import { createPageTracking } from '@/cx/helpCenter/createPageTracking';
import { getArticleParams, openArticle } from '@/cx/helpCenter/openArticle';
import {
  DEEPLINK_HELPCENTER,
  EVENT_SOURCE,
  FAQ_SLUG,
  PAGE_NAME,
  ROUTE_HELPCENTER_CATEGORY,
} from '@/cx/shared/cxConstants';
import type { SortableResource } from '@/cx/shared/helpCenterResourceActions';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { nativeNavigation } from '@/platform/nativeNavigation';
import type { ProductTopicsProps } from './ProductTopicsProps';

/** Where each press on the page leads, and what is told of it. */
export function createProductHandlers(page: ProductTopicsProps) {
  const { navigation, product } = page;
  const { trackActivity } = createPageTracking({ current: page }, PAGE_NAME.PRODUCT_PAGE);

  const track = (eventSource: string, fields?: object) =>
    trackActivity({ deepLinkURL: `${DEEPLINK_HELPCENTER}/${product}`, eventSource, ...fields });

  /** Of a topic, or of a block of one. */
  const trackTopic = (eventSource: string, slug: string) => {
    const [productType, ...topic] = slug.split('+');
    track([eventSource, ...topic].join('_'), {
      productType,
      deepLinkURL: [DEEPLINK_HELPCENTER, productType, ...topic].join('/'),
    });
  };

  const getFaqParams = () => ({
    isFaq: true,
    product,
    productTitle: page.title,
    faqTitle: page.faqTitle,
    faqArticles: page.faqArticles,
  });

  const getCategoryParams = (slug: string) => {
    const [product, anchor, category] = slug.split('+');
    return { product, anchor, category };
  };

  return {
    reportLoaded() {
      track(EVENT_SOURCE.LOAD_PAGE);
    },

    reportOpened(slug: string) {
      trackTopic(EVENT_SOURCE.CLICK_DROP_DOWN, slug);
    },

    /** Lists all articles of a block. */
    openMore(slug: string) {
      navigation.push(
        ROUTE_HELPCENTER_CATEGORY,
        slug === FAQ_SLUG ? getFaqParams() : getCategoryParams(slug),
      );
      trackTopic(EVENT_SOURCE.CLICK_MORE_ARTICLES, slug);
    },

    openArticle(slug: string) {
      openArticle(navigation, slug);
      const { product: productType, anchor, category, deepLinkURL } = getArticleParams(slug);
      track([EVENT_SOURCE.CLICK_ARTICLES, anchor, category].join('_'), {
        productType,
        deepLinkURL,
      });
    },

    openSelfService({ metadata }: SortableResource) {
      const { deepLink, mobileUrl = '' } = metadata ?? {};
      page.leaveBy(() => {
        if (deepLink) deepLinkOpener.openURL(deepLink);
        else nativeNavigation.openInAppBrowser(mobileUrl);
        track(EVENT_SOURCE.CLICK_SELF_SERVICE, {
          deepLinkURL: deepLink || mobileUrl,
          productType: product,
        });
      });
    },
  };
}
