/** Names whose values are their own texts. */
const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [name in Name]: name };

/** The main product of a booking. Insurance has a table of the same name, of its kinds of cover. */
export const PRODUCT_TYPE = named('INSURANCE', 'VISA');
export type ProductType = keyof typeof PRODUCT_TYPE;

/** "TITLE" is a heading among the add-ons. Every other type is also the id under which its result is stored. */
export const PRODUCT_ADD_ON_TYPE = named(
  'TITLE',
  'INSURANCE',
  'INSURANCE_AUTO_VEHICLE_DETAILS',
  'INSURANCE_PHOTOS',
  'VISA_SERVICE',
  'VISA_TNC',
  'INSURANCE_FULL_ADDRESS',
  'INSURANCE_INSURED_PERSON',
  'INSURANCE_HEALTH_POLICY_HOLDER',
  'INSURANCE_HEALTH_INSURED_PERSON',
  'INSURANCE_HEALTH_QUESTIONNAIRE',
  'INSURANCE_HEALTH_BENEFICIARY_PERSON',
  'INSURANCE_ADDITIONAL_DATA',
  'INSURANCE_HEALTH_USER_AUTH',
);
export type ProductAddOnType = keyof typeof PRODUCT_ADD_ON_TYPE;

export const PRODUCT_DISPLAY_TYPE = named('SINGLE', 'MULTIPLE');

export const TRAVELER_TYPE = named('ADULT', 'CHILD', 'INFANT');
export type TravelerType = keyof typeof TRAVELER_TYPE;

export const GENDER_TYPE = { MALE: 'M', FEMALE: 'F', OTHERS: 'OTHERS' } as const;

export const SALUTATION_TYPE = named('MR', 'MRS', 'MISS', 'OTHERS');

export const DOCUMENT_TYPE = named(
  'KTP',
  'PASSPORT',
  'VISA',
  'BIRTH_CERTIFICATE',
  'DRIVING_LICENSE',
  'OTHERS',
);

export const PRICE_TYPE = named('DEFAULT', 'DISCOUNT', 'TOTAL');

export const BOOKING_RESPONSE_STATUS_TYPE = named('OK', 'OK_WITH_MESSAGE', 'OK_WITH_INFO', 'ERROR');

export const BOOKING_RESPONSE_ERROR_DIALOG_TYPE = named(
  'BACK',
  'PROCEED',
  'PROCEED_OR_BACK',
  'BACK_OR_CHANGESPEC',
  'SINGLE_BUTTON_DIALOG',
  'DOUBLE_BUTTON_DIALOG',
);
export type BookingResponseErrorDialogType = keyof typeof BOOKING_RESPONSE_ERROR_DIALOG_TYPE;

/** The button of a product's own dialog that was pressed. */
export const DIALOG_BUTTON_TYPE = named('PRIMARY', 'SECONDARY');
export type DialogButtonType = keyof typeof DIALOG_BUTTON_TYPE;

export const CREATE_BOOKING_STATUS_TYPE = named(
  'OK',
  'TRAVELER_ERROR',
  'PRODUCT_ADDONS_ERROR',
  'OTHER_ERROR',
);

export const CREATE_BOOKING_ERROR_DIALOG_TYPE = named(
  'STAY',
  'PROCEED',
  'BACK',
  'PROCEED_OR_STAY',
  'PROCEED_OR_BACK',
  'SINGLE_BUTTON_DIALOG',
  'DOUBLE_BUTTON_DIALOG',
);
export type CreateBookingErrorDialogType = keyof typeof CREATE_BOOKING_ERROR_DIALOG_TYPE;

/** The three lists of add-ons on the page. */
export const ADD_ON_SECTION_TYPE = named('MANDATORY', 'OPTIONAL', 'GENERAL');
export type AddOnSectionType = keyof typeof ADD_ON_SECTION_TYPE;
