import type { Area } from '../Area';

export const preIssuance: Area = {
  openings: {
    'Before an insurance is issued': [
      { title: 'Review before paying', root: 'ZNKInsurancePreIssuance', isToCome: true },
    ],
  },
};
