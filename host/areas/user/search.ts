import type { Area } from '../Area';
import { opening } from './opening';

export const search: Area = {
  openings: {
    'Search for articles': [opening('Bali', 'search?q=bali', { isToCome: true })],
  },
};
