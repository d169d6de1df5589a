import type { Ref } from 'react';
import {
  type AddOnWidgetHandle,
  BaseBookingProductAddOnProvider,
} from '../BaseBookingProductAddOnProvider';
import type {
  BookingDataType,
  BookingPageResponse,
  ProductAddOnInformation,
} from '../bookingRecords';
import { VisaTncAddOnWidget } from './VisaTncAddOnWidget';

export class VisaTncAddOnProvider extends BaseBookingProductAddOnProvider {
  createProductAddOnWidget(
    item: ProductAddOnInformation,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
    widgetRef: Ref<AddOnWidgetHandle>,
  ) {
    return <VisaTncAddOnWidget {...item} ref={widgetRef} />;
  }
}
