import type { Area } from '../Area';
import { opening } from './opening';

export const lists: Area = {
  openings: {
    'Themes and articles': [
      opening('Articles of Bali', 'article/bali/100', { isToCome: true }),
      {
        ...opening('Region theme', '', { isToCome: true }),
        deepLink: 'quorvanta://theme/asia/beach',
      },
    ],
  },
};
