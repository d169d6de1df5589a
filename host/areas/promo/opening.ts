import type { Opening } from '../Area';

/** An opening of promotions by a link: `opening('Flights', 'l/flight')`. */
export const opening = (title: string, path = '', more?: Partial<Opening>): Opening => ({
  title,
  root: 'PROMO',
  deepLink: `quorvanta://promotion${path && `/${path}`}`,
  ...more,
});
