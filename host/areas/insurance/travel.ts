/*
 * Opens travel insurance by destination, by type of trip and for customers who get fewer offers or
 * a refusal. Only `annual-trips` is declared here; `refused-form` and `no-plans` come from
 * neighbouring areas.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * The telemarketing page is switched on under `features`, tied to no customer, unlike the similar
 * flag for life and health.
 */
export const travel: Area = {
  customers: { 'annual-trips': 'Only trips of a whole year are covered' },
  features: {
    'travel-insurance-telemarketing-page': { enabled: true, properties: { 'show-page': 'true' } },
  },
  openings: {
    'Travel insurance': [
      opening('Search', 'travel'),
      opening('To Japan', 'travel/JP'),
      opening('At home', 'travel?type=DOMESTIC'),
      opening('All trips of a year', 'travel?type=FLIGHT_ANNUAL'),
      opening('Only years on offer', 'travel', { customer: 'annual-trips' }),
      opening('A search that is refused', 'travel', { customer: 'refused-form' }),
      opening('Schengen', 'travel/schengen'),
      opening('Visa protection', 'travel/visa-protection'),
      opening('Visa protection, none on offer', 'travel/visa-protection', { customer: 'no-plans' }),
    ],
  },
};
