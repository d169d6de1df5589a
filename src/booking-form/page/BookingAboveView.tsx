import { ADD_ON_SECTION_TYPE } from '../bookingFormConstants';
import {
  getBookingMandatoryProductAddOns,
  getBookingOptionalProductAddOns,
} from '../bookingResponseSelector';
import { ContactSection } from '../sections/ContactSection';
import { ProductAddOnSection } from '../sections/ProductAddOnSection';
import { ProductSummarySection } from '../sections/ProductSummarySection';
import { TravelerSection } from '../sections/TravelerSection';
import { type BookingResponseProps, withBookingResponse } from './bookingContexts';
import { type LayoutProps, LoginStateHeader } from './LoginStateHeader';

/** What the customer fills in. */
export const BookingAboveView = withBookingResponse(
  ({ bookingResponse, followLogin }: LayoutProps & BookingResponseProps) => (
    <>
      <ProductSummarySection />
      <LoginStateHeader followLogin={followLogin} />
      <ContactSection />
      <TravelerSection />
      <ProductAddOnSection
        addOnSectionType={ADD_ON_SECTION_TYPE.MANDATORY}
        addOns={getBookingMandatoryProductAddOns(bookingResponse)}
      />
      <ProductAddOnSection
        addOnSectionType={ADD_ON_SECTION_TYPE.OPTIONAL}
        addOns={getBookingOptionalProductAddOns(bookingResponse)}
      />
    </>
  ),
);
