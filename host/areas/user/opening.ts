import type { Opening } from '../Area';

/** An opening of articles and stories by a link: `opening('Travel tips', 'tips')`. */
export const opening = (title: string, path = '', more?: Partial<Opening>): Opening => ({
  title,
  root: 'USER',
  deepLink: `quorvanta://explore${path && `/${path}`}`,
  ...more,
});
