import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type {
  AddOnSpec,
  CreateBookingAddOnErrors,
  PricingDisplay,
  TravelerFormData,
} from '@/shared/store/bookingEntries';
import type { StdBookingState } from '@/shared/store/stdBookingReducer';
import type { AutofillEntry } from '@/view-description/autofill/types';
import type { ProductType } from './bookingFormConstants';

export interface BookingTrackingSpec {
  contexts: object;
  searchId: string;
}

export interface SelectedPriceSpec {
  selectedPrice: { amount?: number | string; currency?: string; nullOrEmpty?: false };
}

/** The main product. Only the field of its own type is filled, with a record that belongs to the product. */
export interface SelectedProductSpec {
  productType?: ProductType;
  insuranceBookingPageSpec?: unknown;
  visaBookingPageProductSpec?: unknown;
}

/** Asks what the form shows, and for the travelers that it suggests. */
export interface BookingPageRequest {
  addOnProductSpecs: [];
  currency: string;
  selectedPrice?: SelectedPriceSpec;
  selectedProductSpec: SelectedProductSpec;
  trackingSpec?: BookingTrackingSpec;
}

/** A dialog that the server describes; its type says what the buttons do. */
export interface StatusDialog {
  type?: string;
  title?: string;
  message?: string;
  primaryText?: string;
  secondaryText?: string;
}

export interface BookingResponseStatus {
  code?: string;
  message?: string;
  dialog?: StatusDialog;
  /** Belongs to the product. */
  productErrors?: unknown;
}

/** What the page shows of one product. All but its type belongs to the product. */
export interface BookingProductInformation {
  cardDisplayType?: ProductType | (string & {});
  [product: string]: unknown;
}

interface TitleDisplay {
  label?: string;
  required?: boolean;
}

/** An add-on, or a heading among them. All but type and heading belongs to the add-on. */
export interface ProductAddOnInformation {
  type?: string;
  titleDisplay?: TitleDisplay;
  [display: string]: unknown;
}

export interface ProductAddOnsDisplay {
  mandatoryProductAddOnInformation?: ProductAddOnInformation[];
  optionalProductAddOnInformation?: ProductAddOnInformation[];
  generalProductAddOnInformation?: ProductAddOnInformation[];
}

/** What the server knows of a person already. If it is complete, nobody has to open the form. */
export interface PreFillSpec {
  preFillData?: TravelerFormData;
  partialPreFill?: boolean;
}

export interface EntryDisplay extends TitleDisplay {
  dialogTitle?: string;
}

interface ContactDisplay {
  /** Under this the host keeps the contact for the next booking. */
  namePreference?: string;
  form?: ViewDescriptionNode[];
  preFillSpec?: PreFillSpec;
  displaySpec?: {
    title?: TitleDisplay;
    display?: EntryDisplay;
    addAsTravelerLabel?: string;
    removeAsTravelerLabel?: string;
  };
}

interface TravelerFormSpec {
  /** Whole numbers, or their digits as texts. */
  adultCount?: number | string;
  childCount?: number | string;
  infantCount?: number | string;
  adultForm?: ViewDescriptionNode[];
  childForm?: ViewDescriptionNode[];
  infantForm?: ViewDescriptionNode[];
}

interface TravelerDetails {
  travelerFormSpec?: TravelerFormSpec;
  travelerDisplaySpec?: {
    title?: TitleDisplay;
    adultTravelerDisplayData?: EntryDisplay[];
    childTravelerDisplayData?: EntryDisplay[];
    infantTravelerDisplayData?: EntryDisplay[];
  };
  /** One for each traveler: adults, then children, then infants. */
  travelerPreFillSpec?: { preFillSpecs?: PreFillSpec[] };
}

/** Suggestions by the id of their field. */
export type TravelerPickerAutoFill = Record<string, AutofillEntry | null>;

interface PaymentBenefit {
  loyaltyPointAPI?: { isEligible?: boolean; amount?: number | string };
  installmentAPI?: { isShown?: boolean; label?: string };
}

export interface BookingPageResponse {
  status?: BookingResponseStatus;
  /** Goes back to the server with the booking. */
  trackingSpec?: unknown;
  generalResponse?: {
    pricingDisplays?: PricingDisplay[];
    /** Whether contact and travelers stand on a page of their own, above price and submit button. */
    splitPage?: boolean;
    productDisplayType?: string;
  };
  cardDisplay?: { productInformations?: BookingProductInformation[] };
  productAddOnsDisplay?: ProductAddOnsDisplay;
  simpleAddOns?: unknown[];
  contactDisplay?: ContactDisplay;
  travelerDetails?: TravelerDetails;
  travelerPickerAutoFill?: TravelerPickerAutoFill;
  paymentBenefit?: PaymentBenefit;
}

export interface TravelerPickerResponse {
  travelerPickerAutoFill?: TravelerPickerAutoFill;
}

export interface CreateBookingRequest {
  addOnProductSpecs: [];
  createBookingCrossSellAddOns: [];
  createBookingSimpleAddOns: [];
  bookingContact: { formData?: TravelerFormData };
  createBookingTravelerSpecs: StdBookingState['bookingTraveler'];
  selectedProductSpec: SelectedProductSpec;
  createBookingProductSpecificAddOns: AddOnSpec[];
  trackingSpec?: unknown;
  selectedPrice: SelectedPriceSpec;
  currency?: string;
}

export interface CreateBookingStatus {
  code?: string;
  dialog?: StatusDialog;
  /** Belongs to the product. */
  productErrors?: unknown;
  addOnErrors?: CreateBookingAddOnErrors;
}

export interface CreateBookingResponse {
  status?: CreateBookingStatus;
  bookingId?: string;
  invoiceId?: string;
  auth?: string;
  payAuth?: string;
  trackingSpec?: unknown;
}

/** What the form hands to each hook of a provider: all that has been entered so far. */
export type BookingDataType = StdBookingState;

/** Lets a product send a refused booking again by itself and leave the rest to the form. */
export interface BookingActionAccessor {
  bookingSpec: CreateBookingRequest;
  onSubmitBookingSuccess: (response: CreateBookingResponse) => void;
  onSubmitBookingError: (response: CreateBookingResponse) => void;
}
