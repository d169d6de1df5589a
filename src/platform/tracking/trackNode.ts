import type { TrackNode } from '@/platform/viewDescription/types';

type NamedEvent = { eventName: string } & Record<string, unknown>;

/** Hands the events of a view description to a tracker, but for those without a name. */
export const trackNode =
  (track: (event: NamedEvent) => void): TrackNode =>
  (_eventType, payload) => {
    if (payload && 'eventName' in payload && payload.eventName) track(payload as NamedEvent);
    else console.warn('eventName is undefined.');
  };
