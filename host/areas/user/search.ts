/*
 * Opens the search with its words already in the query, with and without results.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const search: Area = {
  openings: {
    'Search for articles': [
      opening('Bali', 'search?q=bali'),
      opening('Only articles', 'search?q=bag'),
      opening('Nothing is found', 'search?q=snowboard'),
    ],
  },
};
