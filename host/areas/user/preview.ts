import type { Area } from '../Area';
import { opening } from './opening';

export const preview: Area = {
  openings: {
    'Tools for editors': [opening('Preview of a page', 'preview/orvel/7001', { isToCome: true })],
  },
};
