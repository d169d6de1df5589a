import type { Area } from '../Area';
import { opening } from './opening';

export const details: Area = {
  openings: {
    'Climate and character': [
      opening('Details of a city', 'geo/details/bali/100', { isToCome: true }),
    ],
  },
};
