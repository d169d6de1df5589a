import type { Area } from '../Area';
import { opening } from './opening';

export const lifeHealth: Area = {
  openings: {
    'Life and health insurance': [
      opening('Life', 'life', { isToCome: true }),
      opening('Term life', 'health/TERM_LIFE', { isToCome: true }),
      opening('Health', 'health', { isToCome: true }),
      opening('Cash for days in hospital', 'health/HOSPITAL_CASH_PLAN', { isToCome: true }),
      opening('Cancer', 'health/CANCER_PLAN', { isToCome: true }),
      opening('Cancer care', 'cancercare', { isToCome: true }),
    ],
  },
};
