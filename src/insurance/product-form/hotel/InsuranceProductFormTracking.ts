import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { type InsuranceProductType, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

/** Only the search for a hotel has a page name, and so only it is reported. */
export class InsuranceProductFormTracking extends InsuranceTracking {
  constructor(productType?: InsuranceProductType) {
    super();
    if (productType === PRODUCT_TYPE.HOTEL) this.pageName = PAGE_NAME.HOTEL_INSURANCE_SEARCH_PAGE;
  }

  trackFormSubmit = this.sender(async ({ insuranceSpecHotel: search }: InsuranceProductSpec) => {
    const eventSeq = await this.getEventSequence();
    await this.trackClick(ACTION_CATEGORY.HOTEL_SEARCH_BUTTON, { eventSeq });
    if (!search) return;
    const hotelSearch = JSON.stringify({
      destination: search.destinationCountry,
      checkInDate: yearMonthDayToDate(search.checkInDate)?.getTime(),
      nights: search.numOfNights,
      rooms: search.numOfRooms,
    });
    await this.trackInternal({
      payload: { hotelSearch, eventSeq },
      config: { trackingName: TRACKING_NAME.HOTEL_INSURANCE_SEARCH_PAGE },
    });
  });
}
