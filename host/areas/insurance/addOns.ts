import type { Area } from '../Area';
import { opening } from './opening';

export const addOns: Area = {
  openings: {
    'Details that an insurance asks for': [
      opening('Cancer insurance', 'plan_list/7/HEALTH_CANCER', { isToCome: true }),
    ],
  },
};
