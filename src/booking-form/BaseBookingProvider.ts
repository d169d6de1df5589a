import type { ComponentProps, ReactNode } from 'react';
import { navigationService } from '@/shared/navigation/navigationService';
import type { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import type { ServiceError } from '@/shared/services/ServiceError';
import type { CreateBookingAddOnErrors, TravelerFormData } from '@/shared/store/bookingEntries';
import type { SetAddOnSpec } from './BaseBookingProductAddOnProvider';
import type { DialogButtonType } from './bookingFormConstants';
import type {
  BookingActionAccessor,
  BookingDataType,
  BookingPageResponse,
  BookingProductInformation,
  CreateBookingResponse,
} from './bookingRecords';
import type { CreateBookingProductSpec } from './bookingSpecs';

export interface BreadcrumbSpec {
  list: string[];
  activeIndex: number;
}

const backToScreenBefore = () => navigationService.pop();

/**
 * Answers the form's questions about the main product and hears of each step, in this order. A product derives its
 * own from it and must say what is booked and what follows (`generateCreateBookingMainProductSpec`,
 * `onProceedToPostBookingPage`). What it leaves as it is does nothing, or leads back to the screen before the form.
 */
export class BaseBookingProvider {
  /** Without one the form has its own title. */
  getTitle(): string | undefined {
    return undefined;
  }

  /** What the page says while it loads. */
  getLoadingMessage(): ComponentProps<typeof FullScreenLoading> {
    return {};
  }

  getBreadcrumbSpec(): BreadcrumbSpec | undefined {
    return undefined;
  }

  createContactDetailExtensionWidget(_contact: TravelerFormData): ReactNode {
    return null;
  }

  /** Shown under the details of a traveler. */
  createTravelerDetailExtensionWidget(
    _traveler: TravelerFormData,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
  ): ReactNode {
    return null;
  }

  generateCreateBookingMainProductSpec(
    _information: BookingProductInformation,
  ): CreateBookingProductSpec {
    throw new Error('Please override generateCreateBookingMainProductSpec');
  }

  /** The page is about to show this answer. */
  onBookingPageLoaded(_bookingResponse: BookingPageResponse, _bookingData: BookingDataType): void {}

  /** A dialog shows instead of the page. */
  onBookingPageError(_bookingResponse: BookingPageResponse, _bookingData: BookingDataType): void {}

  onSubmitBooking(_bookingData: BookingDataType): void {}

  onSubmitBookingSuccess(_response: CreateBookingResponse, _bookingData: BookingDataType): void {}

  /** Without booking data the request itself has failed. */
  onSubmitBookingError(
    _response: CreateBookingResponse | ServiceError,
    _bookingData?: BookingDataType,
  ): void {}

  onBackToSearchResultPageFromBookingPageResponse(
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
  ): void {
    backToScreenBefore();
  }

  onBackToSearchFormPageFromBookingPageResponse(
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
  ): void {
    backToScreenBefore();
  }

  onProductErrorFromBookingPageResponse(
    _bookingResponse: BookingPageResponse,
    _productErrors: unknown,
    _isDoubleButton: boolean,
    _button: DialogButtonType,
    _bookingData: BookingDataType,
  ): void {
    backToScreenBefore();
  }

  onBackToSearchResultPageFromCreateBookingResponse(
    _response: CreateBookingResponse,
    _bookingData: BookingDataType,
  ): void {
    backToScreenBefore();
  }

  onProductErrorFromCreateBookingResponse(
    _response: CreateBookingResponse,
    _productErrors: unknown,
    _isDoubleButton: boolean,
    _button: DialogButtonType,
    _bookingData: BookingDataType,
    _addOnErrors: CreateBookingAddOnErrors | undefined,
    _setAddOnSpec: SetAddOnSpec,
    _bookingActionAccessor: BookingActionAccessor,
  ): void {}

  /** The booking is made and the host knows it: the product hands over to payment. */
  onProceedToPostBookingPage(
    _response: CreateBookingResponse,
    _bookingData: BookingDataType,
  ): void {
    throw new Error('Please override onProceedToPostBookingPage');
  }

  /** The page has gone, whatever closed it. */
  onBackPressed(_bookingData: BookingDataType): void {}
}
