import { analyticsTracker } from './analyticsTracker';

/** The host files every event under a name; a record without a tracking name goes by the next of these. */
const NAMING_FIELDS = ['trackingName', 'eventName', 'eventAction', 'pageName'];

/** Feature trackers derive from this class and send their records on through its `track`. */
// biome-ignore lint/complexity/noStaticOnlyClass: a base that the trackers of the features extend
export class TrackerBase {
  static track(payload: object): void {
    const fields: Record<string, unknown> = { ...payload };
    const namingField = NAMING_FIELDS.find((field) => fields[field]);
    analyticsTracker.track(namingField ? String(fields[namingField]) : '', fields);
    analyticsTracker.sync();
  }
}
