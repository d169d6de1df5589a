import type { Area } from '../Area';
import { opening } from './opening';

export const article: Area = {
  packageOfRoot: { USER: 'user' },
  openings: {
    Articles: [
      opening('Bali on foot', 'tips/bali-on-foot/2101'),
      opening('With a plain title bar', 'tips/paying-abroad/2104'),
      opening('A page of the web', 'news/the-new-night-train/2601'),
      opening('One that is gone', 'tips/gone/1'),
    ],
  },
};
