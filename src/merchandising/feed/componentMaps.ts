/*
 * Pairs the type of a section with the widget that draws it, in one map for phones and one for web
 * pages. Every entry wraps its `require` in a function, so importing the maps evaluates no widget
 * module; a plain import at the top would load them all at once.
 */
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';

/** The widgets of phones, by the type of their sections. Each is loaded when it is first drawn. */
export const MOBILE_COMPONENT_MAP = createComponentMap({
  TITLE: () => require('../widgets/TitleMobile').TitleMobile,
  FULL_BANNER: () => require('../widgets/FullBannerMobile').FullBannerMobile,
  GRID: () => require('../widgets/GridMobile').GridMobile,
  IMAGE_CAROUSEL: () => require('../widgets/ImageCarouselMobile').ImageCarouselMobile,
  CTA_CAROUSEL: () => require('../widgets/CTACarouselMobile').CTACarouselMobile,
  GROUPED_LIST: () => require('../widgets/GroupedListMobile').GroupedListMobile,
  ARTICLE_LIST: () => require('../widgets/ArticleListMobile').ArticleListMobile,
  CARD_LIST: () => require('../widgets/CardListMobile').CardListMobile,
  COUPON_CAROUSEL: () => require('../coupons/CouponCarouselMobile').CouponCarouselMobile,
  // The paths stay literal strings, since the bundler has to find them without running the code.
  TWO_COLUMN_CARD_LIST: () => require('../widgets/TwoColumnCardListMobile').TwoColumnCardListMobile,
});

/** The widgets of web pages. */
export const DESKTOP_COMPONENT_MAP = createComponentMap({
  TITLE: () => require('../desktop/Title').Title,
  FULL_BANNER: () => require('../desktop/FullBanner').FullBanner,
  GRID: () => require('../desktop/Grid').Grid,
  IMAGE_CAROUSEL: () => require('../desktop/ImageCarousel').ImageCarousel,
  ARTICLE_LIST: () => require('../desktop/ArticleCarousel').ArticleCarousel,
  COUPON_CAROUSEL: () => require('../desktop/CouponCarousel').CouponCarousel,
  TWO_COLUMN_CARD_LIST: () => require('../desktop/TwoColumnCardList').TwoColumnCardList,
});
