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
import { VisaServiceAddOnWidget } from './VisaServiceAddOnWidget';

export class VisaServiceAddOnProvider extends BaseBookingProductAddOnProvider {
  createProductAddOnWidget(
    item: ProductAddOnInformation,
    _bookingResponse: BookingPageResponse,
    _bookingData: BookingDataType,
    widgetRef: Ref<AddOnWidgetHandle>,
  ) {
    return <VisaServiceAddOnWidget {...item} ref={widgetRef} />;
  }
}
