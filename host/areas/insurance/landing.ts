/*
 * Ties the root `INSURANCE` to the package `insurance` and opens its bare link once without a
 * customer and once for each customer named here.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * Each entry serves twice: the key is the `customer` of an opening, the text its title.
 */
const customers = {
  'one-trip': 'One upcoming trip',
  'no-trips': 'No upcoming trip',
  'insurance-maintenance': 'Insurance under maintenance',
};

export const landing: Area = {
  packageOfRoot: { INSURANCE: 'insurance' },
  customers,
  openings: {
    Insurance: [
      opening('Several upcoming trips'),
      ...Object.entries(customers).map(([customer, title]) => opening(title, '', { customer })),
    ],
  },
};
