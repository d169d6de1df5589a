import type { Area } from '../Area';
import { opening } from './opening';

export const search: Area = {
  openings: {
    'Finding a destination': [opening('Search', 'search', { isToCome: true })],
  },
};
