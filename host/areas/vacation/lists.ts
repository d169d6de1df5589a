import type { Area } from '../Area';
import { opening } from './opening';

const theme = (title: string, id: string) => ({
  ...opening(title),
  deepLink: `quorvanta://theme/asia/${id}`,
});

export const lists: Area = {
  openings: {
    'Themes and articles': [
      opening('Articles of Bali', 'article/bali/100'),
      opening('All articles', 'article'),
      opening('A place without articles', 'article/labuan-bajo/104'),
      theme('Region theme', 'beach'),
      theme('Region theme without pictures', 'hiking'),
    ],
  },
};
