import { PRODUCT_DISPLAY_TYPE } from '../bookingFormConstants';
import { getBookingProductDisplayType } from '../bookingResponseSelector';
import { type BookingResponseProps, withBookingResponse } from '../page/bookingContexts';
import { MultipleProductSummary } from './MultipleProductSummary';
import { SingleProductSummary } from './SingleProductSummary';

/** What is booked. */
export const ProductSummarySection = withBookingResponse(
  ({ bookingResponse }: BookingResponseProps) =>
    getBookingProductDisplayType(bookingResponse) === PRODUCT_DISPLAY_TYPE.MULTIPLE ? (
      <MultipleProductSummary />
    ) : (
      <SingleProductSummary />
    ),
);
