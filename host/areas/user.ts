import type { Area } from './Area';
import { about } from './user/about';
import { article } from './user/article';
import { home } from './user/home';
import { preview } from './user/preview';
import { search } from './user/search';

/** One area for each folder of articles and stories, in the order in which the page lists them. */
export const user: Area[] = [home, article, search, preview, about];
