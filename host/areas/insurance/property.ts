import type { Area } from '../Area';
import { opening } from './opening';

export const property: Area = {
  openings: {
    'Home insurance': [opening('Search', 'property-protection', { isToCome: true })],
  },
};
