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

export type BookingAction =
  | { type: typeof ACTIONS.RESET_BOOKING_DATA }
  | { type: typeof ACTIONS.SET_BOOKING_CONTACT; spec: unknown }
  | { type: typeof ACTIONS.SET_BOOKING_CURRENCY; currency: string }
  | {
      type:
        | typeof ACTIONS.SET_BOOKING_ADULT_TRAVELER
        | typeof ACTIONS.SET_BOOKING_CHILD_TRAVELER
        | typeof ACTIONS.SET_BOOKING_INFANT_TRAVELER;
      index: number;
      spec: unknown;
    }
  | {
      type: typeof ACTIONS.SET_BOOKING_PRODUCT_SPECIFIC_ADD_ONS;
      id: string;
      createBookingProductSpecificAddOn: unknown;
    }
  | { type: typeof ACTIONS.SET_BOOKING_PRICE; id: string; price: unknown }
  | { type: typeof ACTIONS.SET_CREATE_BOOKING_ADD_ON_ERROR; createBookingAddOnErrors: unknown };
