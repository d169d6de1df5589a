import type { Ref } from 'react';
import type {
  AddOnWidgetHandle,
  SetAddOnSpec,
} from '@/booking-form/BaseBookingProductAddOnProvider';
import type {
  BookingDataType,
  BookingPageResponse,
  ProductAddOnInformation,
} from '@/booking-form/bookingRecords';

/** What the booking form hands the widget of an add-on. It draws it anew whenever something is entered. */
export interface AddOnWidgetProps {
  item: ProductAddOnInformation;
  bookingResponse: BookingPageResponse;
  bookingData: BookingDataType;
  setAddOnSpec: SetAddOnSpec;
  /** Asked whether the customer may go on. A widget that leaves it is always complete. */
  ref?: Ref<AddOnWidgetHandle>;
}
