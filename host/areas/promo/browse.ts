import type { Area } from '../Area';
import { opening } from './opening';

/** Looking for promotions. */
export const browse: Area = {
  customers: { 'one-promo-category': 'Promotions of one category' },
  openings: {
    Promotions: [
      opening('All promotions'),
      opening('One category only', '', { customer: 'one-promo-category' }),
      opening('31 promotions for flights', 'l/flight'),
      opening('A category without promotions', 'l/cruise'),
      opening('Search', 'l/search'),
    ],
  },
};
