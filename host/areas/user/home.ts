/*
 * Opens articles by topic. The last opening brings its own `deepLink`, which replaces the one that
 * `opening` has built.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const home: Area = {
  openings: {
    'Articles by topic': [
      opening('Home'),
      opening('Travel tips', 'tips'),
      opening('Food', 'culinary'),
      opening('A topic without articles', '', {
        deepLink: 'https://www.quorvanta.com/en-id/explore/gardens',
      }),
    ],
  },
};
