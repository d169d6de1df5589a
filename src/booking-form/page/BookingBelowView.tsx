import { ADD_ON_SECTION_TYPE } from '../bookingFormConstants';
import { getBookingGeneralProductAddOns } from '../bookingResponseSelector';
import { PaymentBenefitSection } from '../sections/PaymentBenefitSection';
import { PriceDetailsSection } from '../sections/PriceDetailsSection';
import { ProductAddOnSection } from '../sections/ProductAddOnSection';
import { BookingSubmitBar } from './BookingSubmitBar';
import { type BookingResponseProps, withBookingResponse } from './bookingContexts';

/** What the booking costs, and the way to pay. */
export const BookingBelowView = withBookingResponse(({ bookingResponse }: BookingResponseProps) => (
  <>
    <ProductAddOnSection
      addOnSectionType={ADD_ON_SECTION_TYPE.GENERAL}
      addOns={getBookingGeneralProductAddOns(bookingResponse)}
    />
    <PriceDetailsSection />
    <PaymentBenefitSection />
    <BookingSubmitBar />
  </>
));
