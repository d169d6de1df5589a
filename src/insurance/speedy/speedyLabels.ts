import type { CreateBookingResponse } from '@/booking-form/bookingRecords';
import type { SpeedyPlan, SpeedyPlanListResponse } from '@/insurance/shared/speedyAnswers';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { getTotal } from './speedyPrices';
import type { SpeedyRouteParams } from './useSpeedyRouteParams';

/** What was asked for, and what is on offer for it. */
export interface SpeedyOffer {
  route: SpeedyRouteParams;
  answer?: SpeedyPlanListResponse;
}

const getBookingIds = ({ bookingId }: SpeedyRouteParams) => ({
  original_booking_id: bookingId,
  db_booking_id: bookingId,
});

export const getCommonLabel = ({ route, answer }: SpeedyOffer) => ({
  num_active_booking: String(answer?.plans?.length ?? 0),
  ...getBookingIds(route),
  original_product_type: route.productType,
  booking_type: answer?.InsuranceBookingPageSpec?.bookingType,
});

/** Of a page that has loaded, or failed to. */
export const getPageLabel = (offer: SpeedyOffer, outcome?: object) => ({
  ...getCommonLabel(offer),
  num_active_booking: 0,
  ...outcome,
});

export const getPlanLabel = (offer: SpeedyOffer, { spec, planTitle, productName }: SpeedyPlan) => ({
  ...getCommonLabel(offer),
  plan_id: spec.id,
  plan_name: planTitle,
  product_type: offer.route.productType,
  product_name: offer.route.productName ?? productName,
});

const getSelectionLabel = ({ route }: SpeedyOffer, selection: SpeedyPlan[]) => ({
  ...getBookingIds(route),
  plan_id: selection.map(({ spec }) => spec.id),
  plan_name: selection.map(({ planTitle }) => planTitle),
  product_type: route.productType,
  product_name: selection.map(({ productName }) => productName),
});

export const getContinueLabel = (offer: SpeedyOffer, selection: SpeedyPlan[]) => {
  const label = getSelectionLabel(offer, selection);
  return {
    ...label,
    product_name: offer.route.productName ?? label.product_name,
    booking_type: offer.answer?.InsuranceBookingPageSpec?.bookingType,
    coverage_start_date: null,
    product_price_array: selection.map(({ price }) => price?.currencyValue),
    total_price_amount: currencyValueFormatter.format(getTotal(selection)),
    total_price_currency: UserProviderModule.getCurrency(),
  };
};

/** Its total is one of single units, whatever was booked. */
export const getCreatedLabel = (
  offer: SpeedyOffer,
  selection: SpeedyPlan[],
  { bookingId, invoiceId }: CreateBookingResponse,
  coverageDate: YearMonthDay,
) => {
  const prices = selection.map(({ price }) => price?.currencyValue ?? {});
  return {
    booking_id: bookingId,
    invoice_id: invoiceId,
    ...getSelectionLabel(offer, selection),
    booking_type: offer.answer?.InsuranceBookingPageSpec?.bookingType ?? null,
    coverage_start_date: coverageDate,
    product_price_array: prices.map(currencyValueFormatter.trackingAmount),
    total_price_amount: currencyValueFormatter.add(...prices).amount,
    total_price_currency: prices[0]?.currency,
  };
};
