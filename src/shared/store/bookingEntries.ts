import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

export interface PhoneNumber {
  countryCode?: string;
  phoneNumber?: string;
}

/** What somebody has entered about a person. Which fields there are depends on the form that the server sent. */
export interface TravelerForm {
  /** "MR", "MRS", "MISS" or "OTHERS". */
  title?: string;
  'name.first'?: string;
  'name.last'?: string;
  /** Of forms that ask for one name only. */
  'name.full'?: string;
  phoneNumber?: PhoneNumber;
  emailAddress?: string;
  birthLocation?: string;
  birthDate?: YearMonthDay;
  nationality?: string;
  countryOfResidence?: string;
  addressLines?: string[];
  'travelerID.type'?: string;
  'travelerID.number'?: string;
  'travelerID.countryOfIssuance'?: string;
  'travelerID.issuanceDate'?: YearMonthDay;
  'travelerID.expirationDate'?: YearMonthDay;
}

/** The contact or one traveler, as their form returns it: its values by the ids of its forms. */
export interface TravelerFormData {
  travelerForm?: TravelerForm;
  [formId: string]: unknown;
}

/** One line of the price. */
export interface PricingDisplay {
  /** "TOTAL" names the sum, all others are added up. */
  group?: 'DEFAULT' | 'DISCOUNT' | 'TOTAL' | (string & {});
  label?: string;
  amount?: { currencyValue?: CurrencyValue };
}

/** What an add-on adds to the request that creates the booking. */
export interface AddOnSpec {
  id?: string;
  type?: string;
  insuranceAutoVehicleDetailsAddon?: unknown;
  insurancePhotosAddon?: unknown;
  insuranceFullAddressAddon?: unknown;
  insuranceHealthPolicyHolderAddOn?: unknown;
  insuranceHealthInsuredPersonAddOn?: unknown;
  insuranceHealthQuestionnaireAddOn?: unknown;
  insuranceHealthBeneficiaryPersonAddOn?: unknown;
  insuranceAdditionalDataAddOn?: unknown;
  insuranceHealthUserAuthAddOn?: unknown;
}

/** An `AddOnSpec` as its add-on stored it. */
export interface StoredAddOn extends AddOnSpec {
  getSpec(): AddOnSpec;
}

/** What the server found wrong with add-ons: `id` is the type of one. */
export interface CreateBookingAddOnErrors {
  errors?: { id?: string; errorCode?: string }[];
}
