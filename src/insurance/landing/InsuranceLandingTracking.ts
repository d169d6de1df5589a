import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PAGE_TOKEN } from '@/insurance/shared/insuranceAdjustConstants';
import { PAGE_NAME as FUNNEL_EVENT } from '@/insurance/shared/insuranceFunnelEvents';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import type { UpcomingTripItem } from './landingPageActions';

export class InsuranceLandingTracking extends InsuranceTracking {
  pageName = PAGE_NAME.LANDING_PAGE;

  trackSegmentAdjustVisit = this.sender(() => {
    const event = FUNNEL_EVENT.INSURANCE_HOME_VISITED;
    this.trackSegment({ payload: { event } });
    return this.trackAdjust({
      payload: { dm_event_name: event },
      config: { trackingName: PAGE_TOKEN.INSURANCE_HOME_VISITED },
    });
  });

  trackUpcomingItemClick = this.sender(async (item: UpcomingTripItem, index: number) => {
    const eventSeq = await this.getEventSequence();
    await this.trackClick(ACTION_CATEGORY.CARD, { actionLabel: item.productType, eventSeq });
    await this.trackInternal({
      payload: {
        section: JSON.stringify({
          id: 1,
          copy: 'UPCOMING_TRIP',
          type: 'HORIZONTAL_LIST',
          index: 2,
          targetIndex: index + 1,
        }),
        eventSeq,
      },
      config: { trackingName: TRACKING_NAME.LANDING_PAGE },
    });
  });

  trackMyInsuranceClick = this.sender(() => this.trackClick(ACTION_CATEGORY.MY_INSURANCE_BUTTON));

  trackHelpCenterClick = this.sender(() => this.trackClick(ACTION_CATEGORY.HELP_CENTER_BUTTON));
}
