import {
  BookingAccessor,
  BookingProductSpec,
  PRODUCT_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { openOnce } from '@/platform/taps/openOnce';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { InsuranceBookingProvider } from './InsuranceBookingProvider';

/**
 * Opens the booking form for a plan at the price that its customer has seen:
 *
 *     bookPlan({ ...insuranceProductSpec, insurancePlanId: plan.planId }, plan.totalPrice);
 *
 * With `isNavigateWithReplace` the way back leads past the screen that calls it.
 */
export function bookPlan(
  pageSpec: InsuranceBookingPageSpec,
  price?: CurrencyValue,
  options?: { isNavigateWithReplace?: boolean },
): void {
  const product = new BookingProductSpec();
  product.type = PRODUCT_TYPE.INSURANCE;
  product.insuranceBookingPageSpec = pageSpec;

  const accessor = new BookingAccessor();
  accessor.setProductSpec(product);
  accessor.setBookingProvider(new InsuranceBookingProvider());
  accessor.setSelectedPrice(price?.amount, price?.currency);
  accessor.setTrackingSpec(PRODUCT_TYPE.INSURANCE);
  accessor.setOwner(PRODUCT_TYPE.INSURANCE);
  // A second tap would begin the form anew, perhaps with another plan or way to pay.
  openOnce('bookPlan', () => accessor.navigate(options));
}
