/*
 * Opens the searches for car and motorcycle insurance, one with a plate region in its path, and
 * turns on their consent form.
 */
import type { Area } from '../Area';
import { opening } from './opening';

export const auto: Area = {
  openings: {
    'Car and motorcycle insurance': [
      opening('Car', 'car'),
      opening('Car, with its plate region', 'car/B'),
      opening('Motorcycle', 'motorcycle'),
      opening('A search that is refused', 'motorcycle', { customer: 'refused-form' }),
    ],
  },
  features: {
    'mv-insurance-consent-form': { enabled: true, properties: { 'show-form': 'true' } },
  },
};
