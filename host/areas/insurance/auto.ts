import type { Area } from '../Area';
import { opening } from './opening';

export const auto: Area = {
  openings: {
    'Car and motorcycle insurance': [
      opening('Car', 'car', { isToCome: true }),
      opening('Motorcycle', 'motorcycle', { isToCome: true }),
    ],
  },
};
