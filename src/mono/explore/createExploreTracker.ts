import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { createVisitId } from '@/platform/tracking/createVisitId';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

export interface ExploreEvent {
  trackingName: string;
  eventAction: string;
  [field: string]: unknown;
}

/** What a page knows of the visit to it. It stands until the next page of its kind is opened. */
interface Visit {
  visitId: string;
  /** The kind of the tab in view. */
  tab: string | undefined;
  /** What the link to the page said of where the traveller came from. */
  trackingData: object;
}

interface TrackerOptions {
  /** Where the records of the page are gathered. */
  segmentTable: string;
  /** Puts an event and its visit together; of two fields of one name the later counts. */
  complete: (event: ExploreEvent, visit: Visit) => object;
}

/** Reports what travellers do on one kind of explore's pages. */
export function createExploreTracker({ segmentTable, complete }: TrackerOptions) {
  const visit: Visit = { visitId: '', tab: '', trackingData: {} };
  let uiVersion = '';

  return {
    /** Begins a new visit. */
    generateVisitId() {
      visit.visitId = createVisitId();
    },
    getVisitId: () => visit.visitId,
    setTrackingData(trackingData: object) {
      visit.trackingData = trackingData;
    },
    setCurrentTab(tab: string | undefined) {
      visit.tab = tab;
    },
    /** How the backend wants the posts to look. */
    setUiVersion(version: string) {
      uiVersion = version;
    },
    getUiVersion: () => uiVersion,
    track(event: ExploreEvent) {
      const record = complete(event, visit);
      analyticsTracker.trackSegment(segmentTable, record);
      TrackerBase.track(record);
    },
  };
}
