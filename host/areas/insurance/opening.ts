import type { Opening } from '../Area';

/** An opening of insurance by a link: `opening('To Japan', 'travel/JP')`. */
export const opening = (title: string, path = '', more?: Partial<Opening>): Opening => ({
  title,
  root: 'INSURANCE',
  deepLink: `quorvanta://insurance${path && `/${path}`}`,
  ...more,
});
