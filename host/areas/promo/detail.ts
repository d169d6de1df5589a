import type { Area } from '../Area';
import { opening } from './opening';

/** The page of one promotion. */
export const detail: Area = {
  openings: {
    Promotions: [
      opening('A sale with five sections, until tomorrow', 'year-end'),
      opening('A promotion without an end', 'summer-deal'),
      opening('An unknown promotion', 'gone'),
    ],
  },
};
