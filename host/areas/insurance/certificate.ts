import type { Area } from '../Area';
import { opening } from './opening';

export const certificate: Area = {
  openings: {
    'Insurance certificates': [
      opening('Of a booking', 'certificate?bookingId=1180420351', { isToCome: true }),
      opening('Against food poisoning', 'food-certificate/77', { isToCome: true }),
    ],
  },
};
