/*
 * Opens the search for destinations with and without a query. The customer `no-destinations`
 * shares the plain link with the first opening, so only the customer makes the difference.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const search: Area = {
  customers: { 'no-destinations': 'Nowhere to go' },
  openings: {
    'Finding a destination': [
      opening('By region', 'search'),
      opening('23 places', 'search?query=bali'),
      opening('No place, but three others', 'search?query=Atlantis'),
      opening('No region', 'search', { customer: 'no-destinations' }),
    ],
  },
};
