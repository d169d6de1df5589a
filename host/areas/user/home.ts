import type { Area } from '../Area';
import { opening } from './opening';

export const home: Area = {
  openings: {
    'Articles by topic': [
      opening('Home', '', { isToCome: true }),
      opening('Travel tips', 'tips', { isToCome: true }),
    ],
  },
};
