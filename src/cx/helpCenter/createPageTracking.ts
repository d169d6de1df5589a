import type { RefObject } from 'react';
import type { CxRouteParams } from '@/cx/root/getRouteData';
import { AMPLITUDE_EVENT_TYPE, EVENT_TYPE } from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import { unescapeRouteParam } from '@/cx/shared/cxUrlHelpers';
import type { TrackSpec } from '@/cx/shared/trackPage';
import { safeAwait } from '@/platform/safeAwait';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { CompatNavigation } from '@/shared/navigation/types';

type EventFields = Record<string, unknown>;

/** Where the help center was opened from, as its link says. */
export const getEntryPoint = ({ getParam }: Pick<CompatNavigation, 'getParam'>) =>
  unescapeRouteParam(getParam<CxRouteParams['queryString']>('queryString')?.source ?? '') ||
  undefined;

/** The two kinds of events of a help center page. An event's own fields win over the page's. */
export function createPageTracking(latest: RefObject<TrackSpec>, pageName: string) {
  const getPageFields = () => {
    const { country, lang, currency } = latest.current;
    return { type: cxTracker.TYPE, pageName, country, lang, currency };
  };
  return {
    async trackActivity(fields: EventFields) {
      const page = getPageFields();
      const [profileId] = await safeAwait(UserProviderModule.getUserProfileIdAsync());
      cxTracker.trackEvent({ ...page, eventType: EVENT_TYPE.HCN_EVENT, profileId, ...fields });
    },
    trackLanding(fields: EventFields) {
      const eventType = AMPLITUDE_EVENT_TYPE.HCN_LANDING;
      cxTracker.trackSegment({ ...getPageFields(), eventType, ...fields });
    },
  };
}
