import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import type { FlightDelaySearch } from './flightDelaySearch';

export class FlightDelaySearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.FLIGHT_DELAY_INSURANCE_SEARCH_PAGE;

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit('FLIGHT_DELAY_INSURANCE_PRODUCT_VISITED', {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.FLIGHT_DELAY },
    }),
  );

  trackFormSubmit = this.sender(
    async ({ flightCodeNotKnown, flightCode, travelers, ...search }: FlightDelaySearch) => {
      const eventSeq = await this.getEventSequence();
      const flightDelaySearch = JSON.stringify({
        useFlightCode: !flightCodeNotKnown,
        flightCode,
        departureDate: search.departureDate.getTime(),
        numTravelers: travelers.reduce((sum, count) => sum + count),
        originAirportId: search.origin?.key,
        destinationAirportId: search.destination?.key,
      });
      await Promise.all([
        this.trackClick(ACTION_CATEGORY.FLIGHT_DELAY_SEARCH_BUTTON, { eventSeq }),
        this.trackInternal({
          payload: { flightDelaySearch, eventSeq },
          config: { trackingName: TRACKING_NAME.FLIGHT_DELAY_SEARCH_PAGE },
        }),
      ]);
    },
  );
}
