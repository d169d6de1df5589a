import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { pickFields } from '@/platform/tracking/pickFields';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

const TRACKING_NAME = 'user.contentUniversalPage.frontEnd';

const UNIVERSAL_PAGE_TRACKING_WHITELIST = [
  'url',
  'utmId',
  'utmCampaign',
  'utmSource',
  'utmMedium',
  'funnelId',
  'funnelSource',
  'pageId',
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

/** What customers see and press on pages that the server describes. */
export class UniversalPageTracker extends TrackerBase {
  static override track(payload: object = { eventName: '', trackingName: '' }): void {
    const fields = pickFields(payload, ['eventName', ...UNIVERSAL_PAGE_TRACKING_WHITELIST]);
    analyticsTracker.trackSegment(TRACKING_NAME, fields);
    TrackerBase.track({ ...fields, trackingName: fields.trackingName || TRACKING_NAME });
  }
}
