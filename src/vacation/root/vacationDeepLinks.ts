/*
 * Opens links pressed on a page of vacation and builds links to share. A link first gets its donor
 * query from generateDonorTrackingUrl, then goes with the pattern table and the navigation to
 * linkingUtils.
 */
import { linkingUtils } from '@/shared/links/linkingUtils';
import { MOBILE_WEB_URL } from '@/shared/links/productWebSite';
import type { CompatNavigation, RouteParams } from '@/shared/navigation/types';
import { generateDonorTrackingUrl } from '@/vacation/shared/generateDonorTrackingUrl';
import { getRouteDataByURI } from './vacationNavigation';

/**
 * An object holds one entry per pattern, so of two equal patterns the later handler would stay;
 * the order of the rows is kept.
 */
const routesByPattern = Object.fromEntries(getRouteDataByURI);

interface ShareLinkParts {
  country: string;
  type: string;
  name: string;
  id: string | number;
}

export const vacationDeepLinks = {
  /** Opens a page of vacation in place; any other link goes to the application, which learns whence it came. */
  openDeeplink(
    link: string | undefined,
    navigation: Pick<CompatNavigation, 'navigate'>,
    extraParams?: RouteParams,
  ): void {
    // Without a link, or with an empty one, nothing happens.
    if (!link) return;
    const url = generateDonorTrackingUrl(link);
    linkingUtils.openDeeplink(url, routesByPattern, navigation, undefined, extraParams);
  },

  generateShareLink: (place: ShareLinkParts): string =>
    linkingUtils.generateShareLink({ ...place, prefix: `${MOBILE_WEB_URL}destination/` }),

  generateShareMessage: linkingUtils.generateShareMessage,
};
