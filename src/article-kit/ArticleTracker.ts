import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { createVisitId } from '@/platform/tracking/createVisitId';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

export interface ArticleEvent {
  eventName: string;
  [field: string]: unknown;
}

let visitId = '';

/** Reports what readers do in an article. All events from one opening of the root on belong to one visit. */
export class ArticleTracker extends TrackerBase {
  static generateVisitId(): void {
    ArticleTracker.setVisitId(createVisitId());
  }

  static getVisitId(): string {
    return visitId;
  }

  static setVisitId(id: string): void {
    visitId = id;
  }

  /** Sends an event, with what else the caller knows of the visit, to its own table and to the host. */
  static track(event: ArticleEvent, extra?: object): void {
    const record = { ...event, ...extra, visitId };
    const { eventName, ...fields } = record;
    const table = `content_article_${eventName.replaceAll(' ', '_').toLowerCase()}`;
    analyticsTracker.trackSegment(table, fields);
    TrackerBase.track(record);
  }
}
