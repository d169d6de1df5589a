import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import type { LifeSearch } from './lifeForm';

export class LifeSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.LIFE_INSURANCE_SEARCH_PAGE;

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit('LIFE_INSURANCE_PRODUCT_VISITED', {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.LIFE },
    }),
  );

  trackFormSubmit = this.sender(async ({ dateOfBirth, coveragePeriod }: LifeSearch) => {
    const eventSeq = await this.getEventSequence();
    await this.trackClick(ACTION_CATEGORY.LIFE_SEARCH_BUTTON, { eventSeq });
    const lifeSearch = { dateOfBirth: dateOfBirth.getTime(), termLength: coveragePeriod };
    await this.trackInternal({
      payload: { lifeSearch: JSON.stringify(lifeSearch), eventSeq },
      config: { trackingName: TRACKING_NAME.LIFE_INSURANCE_SEARCH_PAGE },
    });
  });
}
