/*
 * Opens the root `productForm` for a call from an agent, once with known details and once for each
 * customer. The package of that root is registered in `productForm.ts`, not here.
 */
import type { Area } from '../Area';

const customers = {
  'no-phone-number': 'The phone number is missing',
  'short-name': 'A known name is too short',
  'refused-lead': 'The call is refused',
};

/** The button above the form asks for a call. */
const call = { title: 'Known details', root: 'productForm' };

export const telemarketing: Area = {
  customers,
  openings: {
    'A call from an agent': [
      call,
      ...Object.entries(customers).map(([customer, title]) => ({ ...call, title, customer })),
    ],
  },
};
