/*
 * Holds the ways in which booking a visa can go, each under the name of a customer. They all start
 * from alone and replace only what is special, so a change to alone reaches each scenario that
 * doesn't set that field itself. The booking page takes the counts, countries, price and status
 * from a scenario, and createBooking takes only the outcome of the first attempt.
 */
import type {
  BookingResponseStatus,
  CreateBookingStatus,
  TravelerPickerAutoFill,
} from '@/booking-form/bookingRecords';
import { suggestedTravelers } from './suggestedTravelers';

/** How the booking of a visa goes for one customer. */
interface VisaCustomer {
  /** What is special about it. */
  title: string;
  /**
   * The three counts are added up to the number of visas for each country.
   */
  adults: number;
  children: number;
  infants: number;
  /** Known before anybody logs in. */
  suggestions?: TravelerPickerAutoFill;
  splitPage?: boolean;
  /** Each needs a visa of its own. */
  countries: string[];
  /** Of one adult's visa, in rupiah. */
  price: number;
  /**
   * Goes out with the booking page, before anybody tries to book; firstAttempt matters only after
   * that.
   */
  status: BookingResponseStatus;
  /** What the first attempt to book comes to. */
  firstAttempt: CreateBookingStatus;
}

/**
 * Also the fallback for unknown names, so it has to describe a booking that succeeds without any
 * dialog.
 */
const alone: VisaCustomer = {
  title: '',
  adults: 1,
  children: 0,
  infants: 0,
  countries: ['Japan'],
  price: 750_000,
  status: { code: 'OK' },
  firstAttempt: { code: 'OK' },
};

/**
 * The spread has to stay first in each entry, or it would overwrite the special values. In
 * visa-new-price the message repeats the price of 820_000 as text, so both have to be changed
 * together.
 */
const customers: Record<string, VisaCustomer> = {
  'visa-family': {
    ...alone,
    title: 'A family of four, known from earlier journeys',
    adults: 2,
    children: 1,
    infants: 1,
    suggestions: suggestedTravelers,
  },
  'visa-two-countries': {
    ...alone,
    title: 'Visas for two countries, side by side',
    countries: ['Japan', 'South Korea'],
  },
  'visa-split-page': {
    ...alone,
    title: 'Price and payment on a page of their own',
    adults: 2,
    splitPage: true,
    suggestions: suggestedTravelers,
  },
  'visa-new-price': {
    ...alone,
    title: 'The visa costs more than before',
    price: 820_000,
    status: {
      code: 'ERROR',
      dialog: {
        type: 'PROCEED_OR_BACK',
        title: 'The price has changed',
        message:
          'The embassy has raised its fee since your search. Each visa now costs Rp 820.000.',
        primaryText: 'Go on',
        secondaryText: 'Choose another visa',
      },
    },
  },
  'visa-sold-out': {
    ...alone,
    title: 'No more visas for this month',
    status: {
      code: 'ERROR',
      dialog: {
        type: 'BACK',
        title: 'Fully booked',
        message: 'The embassy takes no more applications this month. Please choose a later one.',
        primaryText: 'Choose another visa',
      },
    },
  },
  'visa-refused-traveler': {
    ...alone,
    title: 'The first attempt to book is refused',
    status: { code: 'OK_WITH_MESSAGE', message: 'The embassy is closed on Friday.' },
    firstAttempt: {
      code: 'TRAVELER_ERROR',
      dialog: {
        type: 'STAY',
        title: 'Please check the passport',
        message: 'A passport has to be valid for six more months on the day of arrival.',
        primaryText: 'Check again',
      },
    },
  },
};

/**
 * Leads from a customer's name to the title. The fallback does not appear, because it is no entry
 * of the table.
 */
export const visaCustomerTitles = Object.fromEntries(
  Object.entries(customers).map(([name, { title }]) => [name, title]),
);

/**
 * Returns the shared object and no copy, so callers may only read it. A name without an entry is
 * no error but gets the single adult.
 */
export const findVisaCustomer = (name: string): VisaCustomer => customers[name] ?? alone;
