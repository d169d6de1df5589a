/*
 * Keeps the product of the booking page and reports its steps, both to internal tracking and to
 * the attribution partners. The provider stores the product once the page has loaded; trackProduct
 * reads it at that moment and again on booking. A step without a product, or with one that
 * getBookingFunnel has no answer for, ends quietly.
 */
import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';
import { getBookingFunnel } from './getBookingFunnel';
import type { InsuranceProductInformation } from './insuranceProductInformation';

type Stage = 'BOOKING_FORM_DISPLAYED' | 'BOOKED';

/** Reports what happens to an insurance on the booking page. */
export class InsuranceBookingTracking extends InsuranceTracking {
  pageName = PAGE_NAME.BOOKING_PAGE;
  private productInformation?: InsuranceProductInformation;

  /**
   * Replaces the product as a whole; undefined clears it, after which trackProduct reports
   * nothing.
   */
  setProductInformation = (productInformation?: InsuranceProductInformation) => {
    this.productInformation = productInformation;
  };

  trackCreateBookingSuccess = this.sender((bookingId: string) =>
    this.trackInternal({
      payload: {
        nonInteraction: true,
        actionCategory: ACTION_CATEGORY.BOOKING,
        actionName: ACTION_NAME.SUCCESSFUL,
        actionLabel: bookingId,
      },
    }),
  );

  trackSeeCoverageClick = this.sender(() => this.trackClick(ACTION_CATEGORY.SEE_COVERAGE_BUTTON));

  trackSegmentAdjustVisit = this.sender(() => this.trackProduct('BOOKING_FORM_DISPLAYED'));

  trackSegmentAdjustCreateBooking = this.sender((bookingId: string) =>
    this.trackProduct('BOOKED', bookingId),
  );

  /**
   * The two parts of the name are joined: LIFE_INSURANCE and BOOKED give LIFE_INSURANCE_BOOKED.
   * The booking id is there just for the booked stage.
   */
  private trackProduct(stage: Stage, bookingId?: string) {
    const { totalPrice, insuranceBookingProductInformation } = this.productInformation ?? {};
    const { insuranceBookingPageSpec, planName } = insuranceBookingProductInformation ?? {};
    const funnel =
      insuranceBookingPageSpec &&
      getBookingFunnel(removeNullProperties(insuranceBookingPageSpec), planName);
    if (!funnel) return undefined;
    const [product, fields] = funnel;
    return this.trackFunnelStep(`${product}_${stage}`, fields, totalPrice, bookingId);
  }
}
