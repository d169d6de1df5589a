import type { Area } from '../Area';
import { opening } from './opening';

export const travel: Area = {
  openings: {
    'Travel insurance': [
      opening('Search', 'travel', { isToCome: true }),
      opening('To Japan', 'travel/JP', { isToCome: true }),
      opening('Schengen', 'travel/schengen', { isToCome: true }),
      opening('Visa protection', 'travel/visa-protection', { isToCome: true }),
    ],
  },
};
