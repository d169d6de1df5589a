/*
 * Offers one opening, which starts insurance at the link path `flight-delay`.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const flightDelay: Area = {
  openings: { 'Insurance against flight delays': [opening('Search', 'flight-delay')] },
};
