import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { pickPageFields } from '@/platform/tracking/pickPageFields';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

const TRACKING_NAME = 'user.contentUniversalPage.frontEnd';

/** What customers see and press on pages that the server describes. */
export class UniversalPageTracker extends TrackerBase {
  static override track(event: object): void {
    const fields = pickPageFields(event, 'eventName', 'pageId');
    analyticsTracker.trackSegment(TRACKING_NAME, fields);
    TrackerBase.track({ ...fields, trackingName: fields.trackingName || TRACKING_NAME });
  }
}
