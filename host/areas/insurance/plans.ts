/*
 * Opens lists of plans for a hotel and a home. The hotel link is used three times, so that only
 * the customer decides how many plans come back.
 */
import type { Area } from '../Area';
import { opening } from './opening';

const HOTEL = 'plan_list/1180420517/HOTEL';

export const plans: Area = {
  customers: {
    'no-plans': 'No insurance plan on offer',
    'forty-plans': 'Forty insurance plans',
  },
  openings: {
    'Insurance plans': [
      opening('For a hotel', HOTEL),
      opening('For a home, in instalments', 'plan_list/1180420517/PROPERTY'),
      opening('None on offer', HOTEL, { customer: 'no-plans' }),
      opening('Forty plans', HOTEL, { customer: 'forty-plans' }),
    ],
  },
};
