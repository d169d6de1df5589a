import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { createVisitId } from '@/platform/tracking/createVisitId';
import { TrackerBase } from '@/platform/tracking/TrackerBase';
import type { VacationTrackingEvent } from './vacationTrackingEvents';

/** Reports what users see and do on the pages of vacation: `trackEvent(vacationEventPageView({ pageName }))`. */
export class VacationTrackingHandler extends TrackerBase {
  /** Names the visit, which lasts as long as any root of vacation is open. */
  static visitId: string | null = null;
  private static openRoots = 0;

  /** Where the first visit came from. It holds for all events that don't say it themselves. */
  private static funnelSource: unknown;
  private static hasBeenTracked = false;

  /** To be called when a root opens. Gives what is to be called when it closes. */
  static openVisit = (): (() => void) => {
    VacationTrackingHandler.openRoots += 1;
    VacationTrackingHandler.visitId ??= createVisitId();
    return () => {
      VacationTrackingHandler.openRoots -= 1;
      if (VacationTrackingHandler.openRoots === 0) VacationTrackingHandler.visitId = null;
    };
  };

  static trackEvent(event: VacationTrackingEvent): void {
    const { eventName, funnelSource } = event;
    if (eventName === 'VISIT' && !VacationTrackingHandler.hasBeenTracked) {
      VacationTrackingHandler.funnelSource = funnelSource;
      VacationTrackingHandler.hasBeenTracked = true;
    }
    const payload = {
      ...event,
      // What had to be found out first may be told when the visit is over.
      visitId: event.visitId ?? VacationTrackingHandler.visitId,
      funnelSource: funnelSource || VacationTrackingHandler.funnelSource,
      trackingName: 'vacation',
    };
    const table = `vacation_${eventName.replaceAll(' ', '_').toLowerCase()}`;
    analyticsTracker.trackSegment(table, payload);
    VacationTrackingHandler.track(payload);
  }
}
