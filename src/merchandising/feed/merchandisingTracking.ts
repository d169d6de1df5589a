/*
 * Builds tracking events from a feed's sections and items and hands them to the tracker, at once
 * or in batches. `createTrackingEvent` makes an event with one section entry, which
 * `sendTrackingEvent` passes on directly. Events given to `queueSeenEvent` gather in a list that
 * all feeds share, until a timer merges those of the same answer and sends the results.
 */
import { TrackerBase } from '@/platform/tracking/TrackerBase';
import type {
  MerchandisingSection,
  MerchandisingSectionItem,
  Numeric,
} from '../MerchandisingSection';

interface ItemDetail {
  productId?: Numeric;
  itemType?: string;
  merchandisingId?: string;
  /** Among the items that were shown with it. */
  position: number | null;
}

interface SectionEntry {
  sectionId: Numeric;
  sectionName?: string;
  widget?: string;
  position: number | null;
  activeFilter: string | null;
  filters: { value: string; label?: string; position: number }[] | null;
  details?: ItemDetail[];
}

export type MerchandisingEventAction =
  'CONTENTS SEEN' | 'CLICK CONTENT' | 'LOAD SUBSECTION' | 'END OF FEED';

/** The feed that an event comes from. */
export interface FeedOrigin {
  pageId?: string;
  pageName?: string;
  storefront?: string;
  funnelSource?: string;
}

export interface MerchandisingTrackingEvent extends FeedOrigin {
  /** Minutes that the device is behind UTC. */
  timezoneOffset: number;
  clientTimestamp: number;
  requestId?: string;
  eventAction: MerchandisingEventAction;
  deeplinkUrl?: string;
  sections: SectionEntry[];
}

/** How long seen items wait for others, in milliseconds. */
const BATCH_TIME = 100;

/**
 * Counts from 0, and turns the -1 of a missing entry into null.
 */
const positionIn = <Value>(list: Value[], isWanted: (value: Value) => boolean) => {
  const position = list.findIndex(isWanted);
  return position < 0 ? null : position;
};

function describeItem(
  { items = [] }: MerchandisingSection,
  { id, type, merchandisingId, activeFilter }: MerchandisingSectionItem,
): ItemDetail {
  // The position counts only what the active filter lets through. With items filtered under bali,
  // tokyo and tokyo, the last one is at 1 under "tokyo" and at 2 without a filter. Items that have
  // no `filter` drop out as soon as one is active.
  const shown = activeFilter ? items.filter(({ filter }) => filter?.includes(activeFilter)) : items;
  const position = positionIn(shown, (item) => item.id === id);
  return { productId: id, itemType: type, merchandisingId, position };
}

/** An event of one section, and of one of its items when there is one. */
export function createTrackingEvent(
  eventAction: MerchandisingEventAction,
  { pageId, pageName, storefront, funnelSource }: FeedOrigin,
  sections: MerchandisingSection[],
  section: MerchandisingSection,
  item?: MerchandisingSectionItem,
): MerchandisingTrackingEvent {
  const { sectionId, sectionName, style, filters } = section;
  return {
    timezoneOffset: new Date().getTimezoneOffset(),
    pageId,
    pageName,
    storefront,
    funnelSource,
    clientTimestamp: Date.now(),
    requestId: section.requestId,
    eventAction,
    deeplinkUrl: item?.link,
    sections: [
      {
        sectionId,
        sectionName,
        widget: style?.type,
        position: positionIn(sections, (other) => other.sectionId === sectionId),
        activeFilter: item?.activeFilter ?? null,
        filters: filters?.map(({ value, label }, position) => ({ value, label, position })) ?? null,
        details: item && [describeItem(section, item)],
      },
    ],
  };
}

export const sendTrackingEvent = (event: MerchandisingTrackingEvent) => TrackerBase.track(event);

/** Seen items of every feed, until the next batch is sent. */
let seenEvents: MerchandisingTrackingEvent[] = [];

export function queueSeenEvent(event: MerchandisingTrackingEvent): void {
  // Only the event that makes the list non-empty starts the timer. Later ones join its batch
  // without prolonging the wait, so a steady stream of events can't hold the batch back.
  seenEvents.push(event);
  if (seenEvents.length > 1) return;
  setTimeout(() => {
    const batch = seenEvents;
    // The list is replaced before anything is sent, so that the next event finds it empty and
    // starts a timer of its own.
    seenEvents = [];
    // A merged event can cover several items, so the link of its first one is left out.
    for (const { deeplinkUrl: _, ...seen } of mergeSeenEvents(batch)) TrackerBase.track(seen);
  }, BATCH_TIME);
}

/** What one answer brought to one feed is told in one event. */
const isOfSameAnswer = (one: MerchandisingTrackingEvent, other: MerchandisingTrackingEvent) =>
  one.requestId === other.requestId &&
  (one.requestId !== undefined ||
    (one.pageId === other.pageId &&
      one.pageName === other.pageName &&
      one.storefront === other.storefront &&
      one.funnelSource === other.funnelSource));

export function mergeSeenEvents(events: MerchandisingTrackingEvent[]) {
  const merged: MerchandisingTrackingEvent[] = [];
  for (const event of events) {
    const earlier = merged.find((other) => isOfSameAnswer(other, event));
    if (!earlier) {
      // The event and its entries are copied, because the merge below adds to `sections` and
      // replaces `details`; the events passed in stay unchanged.
      merged.push({ ...event, sections: event.sections.map((entry) => ({ ...entry })) });
      continue;
    }
    for (const entry of event.sections) {
      const known = earlier.sections.find(({ sectionId }) => sectionId === entry.sectionId);
      // Only the details are joined: position, filter and the other fields stay those of the first
      // entry. An item that was seen twice is listed twice.
      if (known) known.details = [...(known.details ?? []), ...(entry.details ?? [])];
      else earlier.sections.push({ ...entry });
    }
  }
  return merged;
}
