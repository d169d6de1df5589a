/*
 * Offers plans whose booking asks for more: covers to add, or facts that an insurer must know.
 * Each opening leads to a list of plans, and the case shows after the choice that the group's
 * title describes.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * Four openings share this list; their customers decide what happens in it.
 */
const CAR = 'plan_list/7/AUTO';
/**
 * Opened twice, the second time for the customer who must enter a password.
 */
const CANCER = 'plan_list/7/HEALTH_CANCER';

export const addOns: Area = {
  customers: {
    'no-benefits': 'Nothing to add to an insurance plan',
    'new-car': 'Has just bought a car',
    'asked-for-password': 'Must enter a password before an insurance is booked',
  },
  openings: {
    'Covers to add to a plan: its details, then “Select”': [
      opening('For a car', CAR),
      opening('For days in hospital', 'plan_list/7/HEALTH'),
      opening('None on offer', CAR, { customer: 'no-benefits' }),
    ],
    'What an insurer must know: choose “Select”': [
      opening('Photos and plate of a car', CAR),
      opening('A new car has no plate', CAR, { customer: 'new-car' }),
      opening('A photo that arrives at the second try', CAR, { customer: 'lost-photo' }),
      opening('An address', 'plan_list/7/PROPERTY'),
      opening('Guests that the hotel knows', 'plan_list/7/HOTEL'),
      opening('Cancer insurance', CANCER),
      opening('A password before it is booked', CANCER, { customer: 'asked-for-password' }),
      opening('A document from Vietnam', 'plan_list/7/CANCER_VN'),
      opening('Health of a family', 'plan_list/7/HEALTH_VENARO_TEKAL'),
    ],
  },
};
