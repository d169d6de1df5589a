import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { pickFields } from '@/platform/tracking/pickFields';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

const TRACKING_NAME = 'user.contentPromoDetail.frontEnd';

const TRACKED_FIELDS = [
  'url',
  'utmId',
  'utmCampaign',
  'utmSource',
  'utmMedium',
  'funnelId',
  'funnelSource',
  'promoId',
  'promoEntity',
  'widgetId',
  'widgetType',
  'widgetTagging',
  'widgetPosition',
  'parentWidgetId',
  'destination',
  'result',
  'entryPoint',
  'trackingName',
];

export type PromoDetailEvent = { eventName: string } & Record<string, unknown>;

/** Sends what happens on the page of a promotion, once under the event's own name and once under the page's. */
export class PromoDetailTracker extends TrackerBase {
  static override track({ eventName, ...payload }: PromoDetailEvent): void {
    const fields = pickFields(payload, TRACKED_FIELDS);
    analyticsTracker.trackSegment(eventName.toLowerCase(), fields);
    TrackerBase.track({ ...fields, trackingName: TRACKING_NAME });
  }
}
