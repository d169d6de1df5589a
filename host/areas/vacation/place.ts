import type { Area } from '../Area';
import { opening } from './opening';

export const place: Area = {
  openings: {
    'Cities and sights': [
      opening('A city: Bali', 'geo/bali/100', { isToCome: true }),
      opening('A landmark', 'landmark/tanah-lot/200', { isToCome: true }),
    ],
  },
};
