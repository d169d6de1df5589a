import { BookingDataSelector, PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { ROUTE_INSURANCE_ADDITONAL_DATA_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { getText } from '@/localisation/i18nFacade';
import type { AdditionalData, AdditionalDataDisplay } from './additionalData';
import { FormIcon } from './FormIcon';
import type { AdditionalDataParams } from './InsuranceAdditionalDataAddon';

const entry: AddOnEntry<AdditionalDataDisplay, AdditionalData, AdditionalDataParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_ADDITIONAL_DATA,
  displayField: 'insuranceAdditionalDataAddonDisplay',
  payloadField: 'insuranceAdditionalDataAddOn',
  route: ROUTE_INSURANCE_ADDITONAL_DATA_ADD_ON,
  smartKey: 'additional_data_booking_form_insurance',
  describeEmpty: () => ({
    title: getText('additional_data_booking_form_insurance'),
    Icon: FormIcon,
  }),
  describeFilled: () => ({
    title: getText('additional_data_booking_form_filled_title'),
    subtitle: getText('additional_data_booking_form_filled_subtitle'),
  }),
  findFault: ({ payload }) =>
    payload ? undefined : 'additional_data_booking_form_continue_error_message',
  getParams: ({ display, payload, bookingData }) => ({
    productNames: display.productNames,
    addOnData: payload,
    bookingContact: BookingDataSelector.getBookingContact(bookingData),
  }),
};

/** Answers that only some insurers want. */
export const InsuranceAdditionalDataAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);
