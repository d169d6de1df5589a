/*
 * Joins the areas into one list and merges their tables by name. The order of the list counts
 * twice: the page follows it, and in `gather` a later area wins when two use the same key.
 */
import type { Area } from './Area';
import { app } from './app';
import { booking } from './booking';
import { cx } from './cx';
import { explore } from './explore';
import { insurance } from './insurance';
import { kits } from './kits';
import { merchandising } from './merchandising';
import { promo } from './promo';
import { savedItems } from './savedItems';
import { survey } from './survey';
import { universalPage } from './universalPage';
import { user } from './user';
import { vacation } from './vacation';
import { viewDescription } from './viewDescription';

/** In the order in which the page lists them. */
export const areas: Area[] = [
  cx,
  viewDescription,
  ...insurance,
  booking,
  ...vacation,
  ...user,
  explore,
  ...promo,
  merchandising,
  savedItems,
  survey,
  universalPage,
  kits,
  app,
];

/**
 * Tables of plain keys. `gather` merges them one level deep, so two areas with `customerFeatures`
 * for the same customer would not be combined.
 */
type Table =
  'packageOfRoot' | 'screens' | 'customers' | 'features' | 'customerFeatures' | 'announcements';

/** What all areas have in one of their tables. */
export const gather = <Name extends Table>(name: Name): NonNullable<Area[Name]> =>
  Object.assign({}, ...areas.map((area) => area[name]));
