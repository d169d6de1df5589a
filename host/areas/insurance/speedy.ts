import type { Area } from '../Area';
import { opening } from './opening';

export const speedy: Area = {
  openings: {
    'Insurance to add to a booking': [
      opening('Without a booking', 'addonplatform/without_context', { isToCome: true }),
    ],
  },
};
