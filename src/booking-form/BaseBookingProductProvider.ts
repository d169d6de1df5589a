import type { ReactNode } from 'react';
import type {
  BookingDataType,
  BookingPageResponse,
  BookingProductInformation,
} from './bookingRecords';
import type { CreateBookingProductSpec } from './bookingSpecs';

/** Draws what is booked, for one type of product. Made anew for each use. */
export class BaseBookingProductProvider {
  /** One row, where the products stand below each other. */
  createVerticalProductSummaryWidget(
    _information: BookingProductInformation,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
  ): ReactNode {
    return null;
  }

  /** Cards, where the products stand side by side. */
  createHorizontalProductSummaryWidgets(
    _information: BookingProductInformation,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
  ): ReactNode[] | undefined {
    return undefined;
  }

  generateCreateBookingCrossSellProductSpec(
    _information: BookingProductInformation,
  ): CreateBookingProductSpec | undefined {
    throw new Error('Please override generateCreateBookingCrossSellProductSpec');
  }
}
