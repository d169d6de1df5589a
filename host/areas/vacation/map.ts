/*
 * Opens the map with a point given as `loc=latitude,longitude`, or without one.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const map: Area = {
  openings: {
    'Map of places': [
      opening('Around a point', 'map?loc=-8.65,115.13'),
      opening('Around the phone', 'map'),
    ],
  },
};
