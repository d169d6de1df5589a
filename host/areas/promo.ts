import type { Area } from './Area';
import { browse } from './promo/browse';
import { detail } from './promo/detail';

const root: Area = { packageOfRoot: { PROMO: 'promo' } };

/** One area for each part of promotions, in the order in which the page lists them. */
export const promo: Area[] = [root, browse, detail];
