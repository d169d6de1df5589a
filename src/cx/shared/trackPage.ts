import type { CompatNavigation } from '@/shared/navigation/types';
import { EVENT_MAP_TRACT_AMPLITUDE, EVENT_MAP_TRACT_EVENT, EVENT_TYPE } from './cxConstants';
import { cxTracker } from './cxTracker';

/** The customer's settings, which every event of a page carries. */
export interface TrackSpec {
  lang: string | null;
  country: string | null;
  currency: string | null;
}

export type CustomTrackFunction = (eventType: string, payload: Record<string, unknown>) => void;

/** Sends an event of a page, unless the page tracks by itself or has no events. */
export function trackPage(
  { getParam }: Pick<CompatNavigation, 'getParam'>,
  { lang, country, currency }: TrackSpec,
  spec: Record<string, unknown>,
): void {
  const pageName = getParam<string>('pageName', '');
  const customTrackFunction = getParam<CustomTrackFunction | undefined>('customTrackFunction');
  if (typeof customTrackFunction === 'function') {
    customTrackFunction(EVENT_TYPE.CC_EVENT, spec);
    return;
  }

  const type = cxTracker.TYPE;
  const page = { pageName, country, lang, currency };
  const event = EVENT_MAP_TRACT_EVENT[pageName];
  const segment = EVENT_MAP_TRACT_AMPLITUDE[pageName];
  if (event) {
    const deepLinkURL = getParam<string>('deepLinkURL', '');
    cxTracker.trackEvent({ type, eventType: event, ...page, deepLinkURL, ...spec });
  }
  if (segment) cxTracker.trackSegment({ type, eventType: segment, ...page, ...spec });
}
