import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { pickPageFields } from '@/platform/tracking/pickPageFields';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

const TRACKING_NAME = 'user.contentPromoDetail.frontEnd';

type PromoDetailEvent = { eventName: string } & Record<string, unknown>;

/** Sends what happens on the page of a promotion, once under the event's own name and once under the page's. */
export class PromoDetailTracker extends TrackerBase {
  static override track({ eventName, ...event }: PromoDetailEvent): void {
    const fields = pickPageFields(event, 'promoId', 'promoEntity');
    analyticsTracker.trackSegment(eventName.toLowerCase(), fields);
    TrackerBase.track({ ...fields, trackingName: TRACKING_NAME });
  }
}
