import { hostModule } from '../hostModules';
import type { TrackingRecord } from '../modules/QVNTracking';
import { withoutAuth } from './withoutAuth';

const INSURANCE_VISIT_ID_KEY = 'INSURANCE_VISIT_ID';

const visitIds = new Map<string, string>();
let queue: TrackingRecord[] = [];
let eventSequence = 0;

/**
 * The way out of every record, which takes what authorises from each. Tracking must never disturb the screen
 * that is tracked, so what the host refuses is lost.
 */
function send(records: TrackingRecord[]): void {
  try {
    hostModule('QVNTracking').send(withoutAuth(records) as TrackingRecord[]);
  } catch (error) {
    if (__DEV__) console.warn('Tracking records were not sent', error);
  }
}

/** Queues an event until the next `sync`. */
function track(name: string, payload: object): void {
  queue.push({ kind: 'event', name, properties: { ...payload } });
}

function sync(): void {
  if (queue.length === 0) return;
  const records = queue;
  queue = [];
  send(records);
}

function trackSegment(table: string, payload: object): void {
  send([{ kind: 'segment', table, properties: { ...payload } }]);
}

function trackAdjust(token: string, payload: object): void {
  send([{ kind: 'adjust', token, properties: { ...payload } }]);
}

function trackError(message: string): void {
  send([{ kind: 'error', message }]);
}

/** The id of the visit that runs under a preference key; `renew` starts a new visit. */
async function getVisitId({ pref, renew = false }: { pref: string; renew?: boolean }) {
  let visitId = visitIds.get(pref);
  if (!visitId || renew) {
    visitId = Date.now().toString(36) + Math.random().toString(36).slice(2);
    visitIds.set(pref, visitId);
  }
  return visitId;
}

/** Each call takes the next number, so that the order of events can be told afterwards. */
async function getEventSequence(): Promise<number> {
  eventSequence += 1;
  return eventSequence;
}

export const analyticsTracker = {
  INSURANCE_VISIT_ID_KEY,
  track,
  sync,
  trackSegment,
  trackAdjust,
  trackError,
  getVisitId,
  getEventSequence,
};

export default analyticsTracker;
