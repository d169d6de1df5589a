import type { Area } from './Area';

export const vacation: Area = {
  packageOfRoot: { VACATION: 'vacation' },
  openings: { Vacation: [{ title: 'Vacation', root: 'VACATION', isToCome: true }] },
};
