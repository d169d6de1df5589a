/*
 * Opens previews by links of the form `preview/<kind>/<name>`, one each for an article, a
 * promotion and a form.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const preview: Area = {
  openings: {
    'Preview of what editors write': [
      opening('An article', 'preview/orvel/bali-guide'),
      opening('A promotion', 'preview/promo/penang-weekend'),
      opening('A form', 'preview/default/traveller-form'),
    ],
  },
};
