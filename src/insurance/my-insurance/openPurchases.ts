import { deepLinkOpener } from '@/platform/deepLinkOpener';

/** The application's own list of what was bought, and of what is still to be paid. */
export const openPurchases = () =>
  deepLinkOpener.openURL('quorvanta://user/purchase/list?filterProduct=INSURANCE');
