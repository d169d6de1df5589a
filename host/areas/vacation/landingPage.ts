/*
 * Opens vacation by its bare link, without a path.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const landingPage: Area = {
  openings: { Vacation: [opening('Landing page')] },
};
