import type {
  CreateBookingAddOnErrors,
  PricingDisplay,
  StoredAddOn,
  TravelerFormData,
} from './bookingEntries';

/** Every type's value is its own name. */
export const ACTIONS = {
  RESET_BOOKING_DATA: 'RESET_BOOKING_DATA',
  SET_BOOKING_CONTACT: 'SET_BOOKING_CONTACT',
  SET_BOOKING_CURRENCY: 'SET_BOOKING_CURRENCY',
  SET_BOOKING_ADULT_TRAVELER: 'SET_BOOKING_ADULT_TRAVELER',
  SET_BOOKING_CHILD_TRAVELER: 'SET_BOOKING_CHILD_TRAVELER',
  SET_BOOKING_INFANT_TRAVELER: 'SET_BOOKING_INFANT_TRAVELER',
  SET_BOOKING_PRODUCT_SPECIFIC_ADD_ONS: 'SET_BOOKING_PRODUCT_SPECIFIC_ADD_ONS',
  SET_BOOKING_PRICE: 'SET_BOOKING_PRICE',
  SET_CREATE_BOOKING_ADD_ON_ERROR: 'SET_CREATE_BOOKING_ADD_ON_ERROR',
} as const;

export const resetBookingData = () => ({ type: ACTIONS.RESET_BOOKING_DATA });

export const setBookingContact = (spec?: TravelerFormData) => ({
  type: ACTIONS.SET_BOOKING_CONTACT,
  spec,
});

export const setBookingCurrency = (currency?: string) => ({
  type: ACTIONS.SET_BOOKING_CURRENCY,
  currency,
});

/** Travelers are told apart by their place among those of their kind. Without a `spec` the place is empty again. */
const setBookingTraveler =
  <Type extends string>(type: Type) =>
  (index: number, spec?: TravelerFormData) => ({ type, index, spec });

export const setBookingAdultTraveler = setBookingTraveler(ACTIONS.SET_BOOKING_ADULT_TRAVELER);
export const setBookingChildTraveler = setBookingTraveler(ACTIONS.SET_BOOKING_CHILD_TRAVELER);
export const setBookingInfantTraveler = setBookingTraveler(ACTIONS.SET_BOOKING_INFANT_TRAVELER);

/** `id` is the type of the add-on. */
export const setBookingProductSpecificAddOns = (
  id: string,
  createBookingProductSpecificAddOn?: StoredAddOn,
) => ({
  type: ACTIONS.SET_BOOKING_PRODUCT_SPECIFIC_ADD_ONS,
  id,
  createBookingProductSpecificAddOn,
});

export const setBookingPrice = (id: string, price?: PricingDisplay) => ({
  type: ACTIONS.SET_BOOKING_PRICE,
  id,
  price,
});

export const setCreateBookingAddOnErrors = (
  createBookingAddOnErrors?: CreateBookingAddOnErrors,
) => ({ type: ACTIONS.SET_CREATE_BOOKING_ADD_ON_ERROR, createBookingAddOnErrors });

export type BookingAction = ReturnType<
  | typeof resetBookingData
  | typeof setBookingContact
  | typeof setBookingCurrency
  | typeof setBookingAdultTraveler
  | typeof setBookingChildTraveler
  | typeof setBookingInfantTraveler
  | typeof setBookingProductSpecificAddOns
  | typeof setBookingPrice
  | typeof setCreateBookingAddOnErrors
>;
