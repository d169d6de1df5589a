import type { Area } from '../Area';
import { opening } from './opening';

export const claim: Area = {
  openings: {
    'Insurance claims': [opening('A claim', 'claim/detail/5501', { isToCome: true })],
  },
};
