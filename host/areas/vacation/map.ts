import type { Area } from '../Area';
import { opening } from './opening';

export const map: Area = {
  openings: {
    'Map of places': [opening('Map', 'map?loc=-8.65,115.13', { isToCome: true })],
  },
};
