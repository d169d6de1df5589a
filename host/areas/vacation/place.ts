/*
 * Opens regions and countries under `geo/` and sights under `landmark/`, each by a name and a
 * number. Some stand for gaps: no weather, no guide, no pictures or no sight at all.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const place: Area = {
  openings: {
    'Cities and sights': [
      opening('A region: Bali', 'geo/bali/100'),
      opening('A country, without weather', 'geo/indonesia/190'),
      opening('No guide yet', 'geo/atlantis/999'),
      opening('A sight: Tanah Lot Temple', 'landmark/tanah-lot/200'),
      opening('A sight without pictures', 'landmark/textile-museum/211'),
      opening('A sight that is gone', 'landmark/colossus/999'),
    ],
  },
};
