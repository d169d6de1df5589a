import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { TrackerBase } from '@/platform/tracking/TrackerBase';
import { PLATFORM_TRACKING_NAME, type UserTrackingEvent } from './userTrackingEvents';

export class UserEventTracker extends TrackerBase {
  /** Sends an event to its table, and then among all others. */
  static trackEvent({ eventTrigger, funnelSource, type, ...event }: UserTrackingEvent) {
    const { trackingName = PLATFORM_TRACKING_NAME, ...fields } = event;
    analyticsTracker.trackSegment(trackingName, fields);
    UserEventTracker.track(event);
  }
}
