import type { UnknownAction } from 'redux';
import { ACTIONS, type BookingAction } from './bookingActions';
import type {
  CreateBookingAddOnErrors,
  PricingDisplay,
  StoredAddOn,
  TravelerFormData,
} from './bookingEntries';

/** The travelers of one kind by their places, which may be empty. */
export type TravelerEntries = (TravelerFormData | undefined)[];

/** What the traveller has entered on the booking form. */
export interface StdBookingState {
  bookingCurrency?: string;
  bookingAddOnProductSpec: unknown[];
  bookingCrossSellAddOns: unknown[];
  /** By the type of the add-on. */
  bookingProductSpecificAddOns: Partial<Record<string, StoredAddOn>>;
  bookingContact?: TravelerFormData;
  bookingTraveler: Record<'adultFormData' | 'childFormData' | 'infantFormData', TravelerEntries>;
  /** What add-ons add to the price. */
  bookingPrice: Partial<Record<string, PricingDisplay>>;
  /** Of the last attempt to book that failed for add-ons. */
  createBookingAddOnErrors?: CreateBookingAddOnErrors;
}

const initialState: StdBookingState = {
  bookingCurrency: undefined,
  bookingAddOnProductSpec: [],
  bookingCrossSellAddOns: [],
  bookingProductSpecificAddOns: {},
  bookingContact: undefined,
  bookingTraveler: { adultFormData: [], childFormData: [], infantFormData: [] },
  bookingPrice: {},
  createBookingAddOnErrors: undefined,
};

const TRAVELERS = {
  [ACTIONS.SET_BOOKING_ADULT_TRAVELER]: 'adultFormData',
  [ACTIONS.SET_BOOKING_CHILD_TRAVELER]: 'childFormData',
  [ACTIONS.SET_BOOKING_INFANT_TRAVELER]: 'infantFormData',
} as const;

export function stdBookingReducer(
  state: StdBookingState = initialState,
  unknownAction?: UnknownAction,
): StdBookingState {
  const action = unknownAction as BookingAction | undefined;
  switch (action?.type) {
    case ACTIONS.RESET_BOOKING_DATA:
      return initialState;
    case ACTIONS.SET_BOOKING_CONTACT:
      return { ...state, bookingContact: action.spec };
    case ACTIONS.SET_BOOKING_CURRENCY:
      return { ...state, bookingCurrency: action.currency };
    case ACTIONS.SET_BOOKING_ADULT_TRAVELER:
    case ACTIONS.SET_BOOKING_CHILD_TRAVELER:
    case ACTIONS.SET_BOOKING_INFANT_TRAVELER: {
      const kind = TRAVELERS[action.type];
      const travelers = [...state.bookingTraveler[kind]];
      travelers[action.index] = action.spec;
      return { ...state, bookingTraveler: { ...state.bookingTraveler, [kind]: travelers } };
    }
    case ACTIONS.SET_BOOKING_PRODUCT_SPECIFIC_ADD_ONS:
      return {
        ...state,
        bookingProductSpecificAddOns: {
          ...state.bookingProductSpecificAddOns,
          [action.id]: action.createBookingProductSpecificAddOn,
        },
      };
    case ACTIONS.SET_BOOKING_PRICE:
      return { ...state, bookingPrice: { ...state.bookingPrice, [action.id]: action.price } };
    case ACTIONS.SET_CREATE_BOOKING_ADD_ON_ERROR:
      return { ...state, createBookingAddOnErrors: action.createBookingAddOnErrors };
    default:
      return state;
  }
}
