import type { Area } from './Area';

export const universalPage: Area = {
  packageOfRoot: { UNIVERSAL_PAGE: 'universal_page' },
  openings: {
    'Universal pages': [{ title: 'Universal page', root: 'UNIVERSAL_PAGE', isToCome: true }],
  },
};
