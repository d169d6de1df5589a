import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { PlaceIcon } from '@/insurance/property/pictures/PlaceIcon';
import { ROUTE_INSURANCE_FULL_ADDRESS } from '@/insurance/root/insuranceRouteNames';
import { getText } from '@/localisation/i18nFacade';
import type { FullAddress, FullAddressDisplay } from './fullAddress';
import type { FullAddressParams } from './InsuranceFullAddress';

const entry: AddOnEntry<FullAddressDisplay, FullAddress, FullAddressParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_FULL_ADDRESS,
  displayField: 'insuranceFullAddressDisplay',
  payloadField: 'insuranceFullAddressAddon',
  route: ROUTE_INSURANCE_FULL_ADDRESS,
  smartKey: 'ins_add_on_add_full_address_button',
  describeEmpty: () => ({
    title: getText('ins_add_on_full_address_filled_title'),
    Icon: PlaceIcon,
  }),
  describeFilled: () => ({
    title: getText('ins_add_on_full_address_filled_title'),
    subtitle: getText('ins_add_on_full_address_filled_subtitle'),
  }),
  findFault: ({ payload }) =>
    payload ? undefined : 'ins_add_on_full_address_continue_error_message',
  getParams: ({ display, payload }) => ({
    insuranceFullAddressDisplay: display,
    fullAddressAddOn: payload,
  }),
};

/** Where the insured person lives. */
export const InsuranceFullAddressAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);
