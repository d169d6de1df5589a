import { getFlightDelayFunnel } from '@/insurance/shared/funnel/getFlightDelayFunnel';
import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { FLIGHT_PRODUCT_SUB_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { PlanDetailParams } from '@/insurance/shared/planParams';

export class InsurancePlanDetailTracking extends InsuranceTracking {
  pageName = PAGE_NAME.INSURANCE_DETAIL_PAGE;

  constructor(private opened: PlanDetailParams) {
    super();
  }

  /** The partners follow a plan against delays from here on; of others they learn in the list of plans. */
  trackSegmentAdjustVisit = this.sender(
    ({ insurancePlanId, planTitle, totalPrice }: InsurancePlanDetailData) => {
      const { productType, productSubType, insuranceProductSpec } = this.opened;
      const search = insuranceProductSpec?.insuranceSpecFlight;
      const flight = search?.awayFlight?.[0];
      const isDelay =
        productType === PRODUCT_TYPE.FLIGHT &&
        productSubType === FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_DELAY;
      if (!isDelay || !flight) return undefined;
      const insured = {
        departure: flight.departureDate,
        flightNo: flight.flightNo,
        originCountry: flight.departureCountry,
        destinationCountry: flight.arrivalCountry,
        numAdult: search.numAdult,
        numChildren: search.numChildren,
      };
      return this.trackFunnelStep(
        'FLIGHT_DELAY_INSURANCE_SELECTED',
        getFlightDelayFunnel(insured, insurancePlanId, planTitle),
        totalPrice,
      );
    },
  );

  trackTabClick = this.sender((actionLabel: string) =>
    this.trackClick(ACTION_CATEGORY.INSURANCE_DETAIL_TAB, { actionLabel }),
  );

  trackSelectClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.INSURANCE_SELECT_BUTTON, {
      actionLabel: this.opened.productType,
    }),
  );

  trackTncReadMoreClick = this.sender(() => this.trackClick(ACTION_CATEGORY.READ_MORE_BUTTON));
}
