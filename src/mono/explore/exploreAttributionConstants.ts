import { isiOS } from '@/platform/operatingSystem';

/** One value for each kind of phone. */
const byPhone = (values: { ios: string; android: string }) => () =>
  isiOS() ? values.ios : values.android;

/**
 * What advertisers get to know of a press on a post. The tokens and partner ids belong to the owner's accounts:
 * put the real ones here before the application is released.
 */
export const exploreAttributionConstants = {
  EVENT_NAME: { CLICK_FEED_EVENT_NAME: 'explore_feed_content_clicked' },
  PAGE_TOKEN: {
    getClickFeedToken: byPhone({ ios: 'aaaaa1', android: 'aaaaa2' }),
  },
  CONTENT_TYPE: '["product", "explore"]',
  PRODUCT_TYPE: 'explore',
  FB_PARTNER_ID: '000000000000000',
  getGooglePartnerId: byPhone({
    ios: '00000000000000000000000000000001',
    android: '00000000000000000000000000000002',
  }),
};
