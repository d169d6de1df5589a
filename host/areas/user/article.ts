/*
 * Ties the root `USER` to the package `user` for the other areas of articles too, switches the
 * merchandising feed on for `orvel`, and opens articles with different title bars or none.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const article: Area = {
  packageOfRoot: { USER: 'user' },
  features: {
    'merchandising-feed-supported-product': { enabled: true, properties: { orvel: 'true' } },
  },
  openings: {
    Articles: [
      opening('Bali on foot', 'tips/bali-on-foot/2101'),
      opening('With a plain title bar', 'tips/paying-abroad/2104'),
      opening('Without a title bar', 'tips/thank-you/2115'),
      opening('A page of the web', 'news/the-new-night-train/2601'),
      opening('One that is gone', 'tips/gone/1'),
    ],
  },
};
