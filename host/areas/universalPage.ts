/*
 * Opens universal pages by complete links. One sale is listed both by the app's scheme and by its
 * web address, so that both forms can be tried.
 */
import type { Area, Opening } from './Area';

/**
 * Takes the whole link, not a path, because the links differ in scheme and host.
 */
const opening = (title: string, deepLink: string): Opening => ({
  title,
  root: 'UNIVERSAL_PAGE',
  deepLink,
});

export const universalPage: Area = {
  packageOfRoot: { UNIVERSAL_PAGE: 'universal_page' },
  openings: {
    'Universal pages': [
      opening('A sale', 'quorvanta://p/summer-sale?utm_source=mail'),
      opening('The same by its web link', 'https://www.quorvanta.com/en-id/p/summer-sale'),
      opening('A page without content', 'quorvanta://p/coming-soon'),
      opening('A page that is gone', 'quorvanta://p/winter-sale'),
    ],
  },
};
