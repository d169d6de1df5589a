import { findHomeCountry } from '@/insurance/shared/findHomeCountry';
import { demandDate } from '@/insurance/shared/funnel/funnelFields';
import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import type { InsuranceProductSpec, InsuranceSpecFlight } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

export class InsuranceTravelSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.TRAVEL_CTI_INSURANCE_SEARCH_PAGE;

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit('INSURANCE_PRODUCT_VISITED', {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.FLIGHT },
    }),
  );

  trackFormSubmit = this.sender(
    async ({ productSubType, insuranceSpecFlight }: InsuranceProductSpec) => {
      const trip = insuranceSpecFlight ?? {};
      return this.trackClick(ACTION_CATEGORY.SEARCH_PLANS_BUTTON, {
        actionLabel: JSON.stringify({
          ...(await describeCoverage(productSubType, trip)),
          num_adult: trip.numAdult,
          num_child: trip.numChildren,
        }),
        actionValue: JSON.stringify({
          start_date: demandDate(trip.departureDate),
          end_date: demandDate(trip.returnDate),
        }),
      });
    },
  );
}

async function describeCoverage(
  subType: InsuranceProductSpec['productSubType'],
  { isInternational, originCountry, destinationCountries }: InsuranceSpecFlight,
) {
  if (subType === 'FLIGHT_ANNUAL') {
    return {
      coverage_type: 'annual_trip',
      coverage_area: 'worldwide',
      origin_country: 'worldwide',
      destination_country: 'worldwide',
    };
  }
  if (subType !== 'FLIGHT_SINGLE_TRIP') return {};
  if (isInternational) {
    return {
      coverage_type: 'single_trip',
      coverage_area: 'international',
      origin_country: originCountry,
      destination_country: destinationCountries,
    };
  }
  const home = await findHomeCountry();
  return {
    coverage_type: 'single_trip',
    coverage_area: 'domestic',
    origin_country: home?.countryName,
    destination_country: home?.countryName,
  };
}
