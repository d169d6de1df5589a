/*
 * Opens four views of the same plan, 4101, by links that differ only in the part after `modal/`.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const planDetail: Area = {
  openings: {
    'An insurance plan over another page': [
      opening('Details', 'modal/plan_detail/4101'),
      opening('Coverage', 'modal/plan_coverage/4101'),
      opening('Terms', 'modal/plan_tnc/4101'),
      opening('Claims', 'modal/plan_claim/4101'),
    ],
  },
};
