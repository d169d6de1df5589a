export type TrackingRecord =
  | { kind: 'event'; name: string; properties: Record<string, unknown> }
  | { kind: 'segment'; table: string; properties: Record<string, unknown> }
  | { kind: 'adjust'; token: string; properties: Record<string, unknown> }
  | { kind: 'error'; message: string }
  | {
      kind: 'metric';
      name: string;
      /** `timestamp` holds milliseconds, as decimal text. */
      point: { timestamp: string; value: number };
      tags?: Record<string, string>;
    };

export interface QVNTracking {
  send(records: TrackingRecord[]): void;
}
