import type { Area } from '../Area';
import { opening } from './opening';

export const myInsurance: Area = {
  openings: {
    'My insurance': [opening('Policies', 'myinsurance', { isToCome: true })],
  },
};
