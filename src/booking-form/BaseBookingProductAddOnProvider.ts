import type { ReactNode, Ref } from 'react';
import type {
  setBookingPrice,
  setBookingProductSpecificAddOns,
} from '@/shared/store/bookingActions';
import type {
  BookingDataType,
  BookingPageResponse,
  ProductAddOnInformation,
} from './bookingRecords';

/** What an add-on's widget tells the form of itself. */
export interface AddOnWidgetHandle {
  /** Whether the customer may go on. A widget that is never asked counts as complete. */
  validate?: () => boolean | undefined;
}

/** Stores what an add-on adds to the booking, under its type. */
export type SetAddOnSpec = (...result: Parameters<typeof setBookingProductSpecificAddOns>) => void;

/** Adds a line to the price, or replaces the one with the same id. */
type SetBookingPrice = (...line: Parameters<typeof setBookingPrice>) => void;

/** Draws one type of add-on. Made anew for each use. */
export class BaseBookingProductAddOnProvider {
  /** `widgetRef` is for the widget: the form asks it through this whether the add-on is complete. */
  createProductAddOnWidget(
    _item: ProductAddOnInformation,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
    _widgetRef: Ref<AddOnWidgetHandle>,
    _setAddOnSpec: SetAddOnSpec,
    _setBookingPrice: SetBookingPrice,
  ): ReactNode {
    throw new Error('Please override createProductAddOnWidget');
  }
}
