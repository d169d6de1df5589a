/*
 * Turns a finished request into metric points, one for a count and one for a duration. Both pass
 * through `cxMetricSender`, and a latency can send its count along the way. A point carries the
 * start of the request as text, not the moment of sending.
 */
import { DatadogMetric, type MetricPayload } from '@/platform/tracking/DatadogMetric';
import { DatadogMetricStatusTag } from './cxConstants';

export const cxMetricSender = {
  sendMetric: (name: string, payload: MetricPayload) => DatadogMetric.sendMetric(name, payload),
};

interface EventCount {
  eventName: string;
  /** When the counted request started, in milliseconds. */
  timestamp: number;
  success?: boolean;
}

interface EventLatency {
  eventName: string;
  startTimestamp: number;
  /** Also counts the event, under `countEventName`. */
  trackCount?: boolean;
  countEventName?: string;
}

export function trackEventCount({ eventName, timestamp, success = true }: EventCount): void {
  cxMetricSender.sendMetric(eventName, {
    point: { timestamp: String(timestamp), value: 1 },
    tags: { status: success ? DatadogMetricStatusTag.Ok : DatadogMetricStatusTag.Fail },
  });
}

export function trackEventLatency({
  eventName,
  startTimestamp,
  trackCount = false,
  countEventName,
}: EventLatency): void {
  // The count needs both the switch and a non-empty name. It goes out before the latency and, as
  // `success` is left at its default, with the status Ok.
  if (trackCount && countEventName) {
    trackEventCount({ eventName: countEventName, timestamp: startTimestamp });
  }
  // The duration runs up to this call: a start of 1200 and a clock at 1500 give 300.
  cxMetricSender.sendMetric(eventName, {
    point: { timestamp: String(startTimestamp), value: Date.now() - startTimestamp },
    tags: { status: DatadogMetricStatusTag.Ok },
  });
}
