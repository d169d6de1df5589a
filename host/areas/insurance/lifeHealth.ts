/*
 * Lists openings of life and health insurance, each a link path and, where the answer should
 * differ, a customer. The same path comes back with several customers, so that one page can be
 * seen with offers, without them or with a refusal. Four customers are declared here; `no-plans`,
 * `refused-form` and `refused-lead` belong to neighbouring areas of insurance, so renaming them
 * there breaks openings here.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * The telemarketing flag sits under `customerFeatures` by the key `call-page`, which has to match
 * the customer of the two openings with calls on a page of their own. Its property is the text
 * 'true', not a boolean.
 */
export const lifeHealth: Area = {
  customers: {
    'ten-sums': 'Ten sums insured to choose from',
    'one-choice': 'One period only',
    'call-page': 'Calls from an agent have a page of their own',
    'login-first': 'Must log in before anything is offered',
  },
  customerFeatures: {
    'call-page': {
      'mv-insurance-new-telemarketing-page': { enabled: true, properties: { 'show-page': 'true' } },
    },
  },
  openings: {
    'Life and health insurance': [
      opening('Life', 'life'),
      opening('Life, ten sums insured', 'life', { customer: 'ten-sums' }),
      opening('Life, one period only', 'life', { customer: 'one-choice' }),
      opening('Life, none on offer', 'life', { customer: 'no-plans' }),
      opening('Life, a search that is refused', 'life', { customer: 'refused-form' }),
      opening('Term life', 'health/TERM_LIFE'),
      opening('Term life, calls on a page of their own', 'health/TERM_LIFE', {
        customer: 'call-page',
      }),
      opening('Term life, none on offer', 'health/TERM_LIFE', { customer: 'no-plans' }),
      opening('Term life, the call is refused', 'health/TERM_LIFE', { customer: 'refused-lead' }),
      opening('Health', 'health'),
      opening('Health, none on offer', 'health', { customer: 'no-plans' }),
      opening('Cash for days in hospital', 'health/HOSPITAL_CASH_PLAN'),
      opening('Cash in hospital, Rp 750.000 a day', 'health/IDR/750000'),
      opening('Tekal Health', 'health/HEALTH_VENARO_TEKAL'),
      opening('Cancer', 'health/CANCER_PLAN'),
      opening('Cancer, the call is refused', 'health/CANCER_PLAN', { customer: 'refused-lead' }),
      opening('Cancer, calls on a page of their own', 'health/CANCER_PLAN', {
        customer: 'call-page',
      }),
      opening('Cancer care, in Vietnamese only', 'cancercare'),
      opening('Cancer care, log in first', 'cancercare', { customer: 'login-first' }),
    ],
  },
};
