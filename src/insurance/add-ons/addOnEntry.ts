import type { ComponentType, ReactNode } from 'react';
import type { ProductAddOnType } from '@/booking-form/bookingFormConstants';
import {
  BookingDataSelector,
  BookingResponseSelector,
  CreateBookingProductSpecificAddOnSpec,
  PRODUCT_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import type { InsuranceProductInformation } from '@/insurance/booking-provider/insuranceProductInformation';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import type { TextKey } from '@/localisation/i18nFacade';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';
import type { RouteName } from '@/shared/navigation/types';
import type { AddOnSpec } from '@/shared/store/bookingEntries';
import type { AddOnPageParams } from './AddOnPage';
import type { AddOnWidgetProps } from './AddOnWidgetProps';

/** One add-on as it stands now. */
export interface AddOn<Display, Payload>
  extends Pick<AddOnWidgetProps, 'bookingResponse' | 'bookingData'> {
  /** What the server tells of it. */
  display: Display;
  /** What its page handed back. Nothing as long as the customer hasn't filled it. */
  payload?: Payload;
  /** Of the insurance that is booked. */
  bookingPageSpec: InsuranceBookingPageSpec;
}

interface FilledCard {
  title?: string;
  subtitle?: string;
  /** Stands below the title, on a ground of its own. */
  summary?: ReactNode;
}

/** An add-on that is entered on a page of its own. `AddOnEntryCard` draws it and opens the page. */
export interface AddOnEntry<Display, Payload, Params extends AddOnPageParams<Payload>> {
  type: ProductAddOnType;
  /** The field of the server's record that holds the display. */
  displayField: string;
  /** The field of the booking that holds the payload. */
  payloadField: Exclude<keyof AddOnSpec, 'id' | 'type'>;
  route: RouteName<Params>;
  /** Names the card for automation. */
  smartKey: string;
  /** Stands above the card. */
  getNote?: (addOn: AddOn<Display, Payload>) => TextKey | undefined;
  describeEmpty: (addOn: AddOn<Display, Payload>) => {
    title?: string;
    Icon: ComponentType<PictureProps>;
  };
  /** A card each. The first is the one that is marked when something is wrong. */
  describeFilled: (
    addOn: AddOn<Display, Payload> & { payload: Payload },
  ) => FilledCard | FilledCard[];
  /** What the customer has to do before the page can open. */
  findObstacle?: (addOn: AddOn<Display, Payload>) => TextKey | undefined;
  /** What keeps the customer from booking. */
  findFault: (addOn: AddOn<Display, Payload>) => TextKey | undefined;
  /** What the page gets beside what all pages get (`AddOnPageParams`). */
  getParams: (addOn: AddOn<Display, Payload>) => Omit<Params, keyof AddOnPageParams<Payload>>;
}

export function readAddOn<Display, Payload, Params extends AddOnPageParams<Payload>>(
  { type, displayField, payloadField }: AddOnEntry<Display, Payload, Params>,
  { item, bookingResponse, bookingData }: AddOnWidgetProps,
  /** With what the booking form was opened: the server needn't repeat all of it. */
  openedWith?: InsuranceBookingPageSpec,
): AddOn<Display, Payload> {
  const stored = BookingDataSelector.getBookingProductSpecificAddOns(bookingData)[type];
  return {
    bookingResponse,
    bookingData,
    display: removeNullProperties(item[displayField] ?? {}) as Display,
    payload: stored && ((stored[payloadField] ?? {}) as Payload),
    bookingPageSpec: {
      ...openedWith,
      ...removeNullProperties(readBookingPageSpec(bookingResponse) ?? {}),
    },
  };
}

/** Puts into the booking what the page of an add-on handed back. */
export function storeAddOn<Display, Payload, Params extends AddOnPageParams<Payload>>(
  { type, payloadField }: AddOnEntry<Display, Payload, Params>,
  { setAddOnSpec }: AddOnWidgetProps,
  payload: Payload,
): void {
  const spec = new CreateBookingProductSpecificAddOnSpec();
  spec.id = type;
  spec.type = type;
  spec[payloadField] = payload;
  setAddOnSpec(type, spec);
}

function readBookingPageSpec(
  response: AddOnWidgetProps['bookingResponse'],
): InsuranceBookingPageSpec | undefined {
  const information: InsuranceProductInformation | undefined =
    BookingResponseSelector.getBookingProductInformation(response, PRODUCT_TYPE.INSURANCE);
  return information?.insuranceBookingProductInformation?.insuranceBookingPageSpec;
}
