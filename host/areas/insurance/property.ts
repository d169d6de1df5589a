/*
 * Opens home insurance by two links, for some days and for a year.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const property: Area = {
  openings: {
    'Home insurance': [
      opening('For some days', 'property-protection'),
      opening('For a year', 'property-protection/annual'),
    ],
  },
};
