/*
 * Opens the details of places by a name and a number, among them one that is gone.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const details: Area = {
  openings: {
    'Climate and character': [
      opening('Bali', 'geo/details/bali/100'),
      opening('A city of which little is known', 'geo/details/singapore/140'),
      opening('A place that is gone', 'geo/details/atlantis/999'),
    ],
  },
};
