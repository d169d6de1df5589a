/*
 * Checks what reaches the test host's event list when metrics and events are sent with the clock
 * held at 1500. The fixed clock makes durations and ids exact numbers, and the whole list is
 * compared, so an extra, missing or reordered entry fails too.
 */
import { host } from '@host/testing/host';
import { trackEventCount, trackEventLatency } from './cxMetrics';
import { trackFunction } from './cxTracker';

test('a measure is stamped with the start of what it measures', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1500);
  trackEventCount({ eventName: 'errors', timestamp: 1000, success: false });
  // Without a `countEventName` no count goes out, even with `trackCount` on: just the latency of
  // 1500 - 1000 = 500.
  trackEventLatency({ eventName: 'latency', startTimestamp: 1000, trackCount: true });
  trackEventLatency({
    eventName: 'latency',
    startTimestamp: 1200,
    trackCount: true,
    countEventName: 'count',
  });
  const metric = (name: string, timestamp: string, value: number, status = 'ok') => ({
    kind: 'metric',
    name,
    point: { timestamp, value },
    tags: { status },
  });
  expect(host.events).toEqual([
    metric('errors', '1000', 1, 'fail'),
    metric('latency', '1000', 500),
    metric('count', '1200', 1),
    metric('latency', '1200', 300),
  ]);
});

test('a stamped event may be named by its own fields', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1500);
  // `eventSpec` is spread last, so its 'b' replaces 'a' before the name is split from the
  // properties.
  trackFunction({ pageName: 'in app call', eventType: 'a', eventSpec: { eventType: 'b', x: 1 } });
  expect(host.events).toEqual([
    { kind: 'event', name: 'b', properties: { pageName: 'in app call', eventHitId: '1500', x: 1 } },
  ]);
});
