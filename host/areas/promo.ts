import type { Area } from './Area';

export const promo: Area = {
  packageOfRoot: { PROMO: 'promo' },
  openings: { Promotions: [{ title: 'Promotions', root: 'PROMO', isToCome: true }] },
};
