import { analyticsTracker } from '@/platform/tracking/analyticsTracker';

const TYPE = 'TRACKING/CX';

/** `eventType` names the event or the table; all other fields but `type` are its properties. */
export interface CxTrackingEvent {
  type?: string;
  eventType: string;
  [property: string]: unknown;
}

function trackEvent({ type: _, eventType, ...properties }: CxTrackingEvent): void {
  analyticsTracker.track(eventType, properties);
  analyticsTracker.sync();
}

function trackSegment({ type: _, eventType, ...properties }: CxTrackingEvent): void {
  analyticsTracker.trackSegment(eventType, properties);
  analyticsTracker.sync();
}

export const cxTracker = { TYPE, trackEvent, trackSegment };

interface StampedEvent {
  pageName: string;
  eventType: string;
  eventSpec?: Record<string, unknown>;
}

/** Sends an event with the moment at which it happened as its id. */
export function trackFunction({ pageName, eventType, eventSpec }: StampedEvent): void {
  const eventHitId = String(Date.now());
  cxTracker.trackEvent({ type: TYPE, eventType, pageName, eventHitId, ...eventSpec });
}
