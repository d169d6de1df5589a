/*
 * Opens the search for hotel insurance by a link, and the root `productForm` of the package `kit`
 * directly, once plainly and once for each customer.
 */
import type { Area } from '../Area';
import { opening } from './opening';

const customers = {
  'refused-form': 'The answers are refused',
  'lost-photo': 'The second photo is lost at first',
};

/**
 * Spread first in the copies below, so that their own title replaces this one.
 */
const everyQuestion = { title: 'Every kind of question', root: 'productForm' };

export const productForm: Area = {
  packageOfRoot: { productForm: 'kit' },
  customers,
  openings: {
    'Insurance for a hotel': [opening('Search', 'form/hotel')],
    'Forms of the backend': [
      everyQuestion,
      ...Object.entries(customers).map(([customer, title]) => ({
        ...everyQuestion,
        title,
        customer,
      })),
    ],
  },
};
