import type { Opening } from '../Area';

/** An opening of vacation by a link: `opening('Bali', 'geo/bali/123')`. */
export const opening = (title: string, path = '', more?: Partial<Opening>): Opening => ({
  title,
  root: 'VACATION',
  deepLink: `quorvanta://destination${path && `/${path}`}`,
  ...more,
});
