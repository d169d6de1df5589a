import type { Area } from './Area';
import { details } from './vacation/details';
import { gallery } from './vacation/gallery';
import { landingPage } from './vacation/landingPage';
import { lists } from './vacation/lists';
import { map } from './vacation/map';
import { place } from './vacation/place';
import { search } from './vacation/search';

const root: Area = { packageOfRoot: { VACATION: 'vacation' } };

/** One area for each folder of vacation, in the order in which the page lists them. */
export const vacation: Area[] = [root, landingPage, search, place, details, gallery, map, lists];
