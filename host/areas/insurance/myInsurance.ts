/*
 * Opens the policies and claims of a customer, first by three fixed links and then by the link
 * `myinsurance` once for each customer declared here.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * An entry added here gets its opening by itself, since the list below is built from these keys
 * and texts.
 */
const customers = {
  'not-insured': 'No insurance',
  'fifty-policies': 'Fifty insurance policies',
  'renewal-refused': 'Insurance that can’t be renewed',
  'bare-home': 'A home without insured contents',
};

export const myInsurance: Area = {
  customers,
  openings: {
    'My insurance': [
      opening('Policies', 'myinsurance'),
      opening('A policy further down', 'mypolicy/7301040'),
      opening('Claims', 'myinsurance?initialPage=1'),
      ...Object.entries(customers).map(([customer, title]) =>
        opening(title, 'myinsurance', { customer }),
      ),
    ],
  },
};
