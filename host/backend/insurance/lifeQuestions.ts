/*
 * Provides questions and a consent that insurance forms can share. The birthday limits are worked
 * out on each call and span 18 to 60 years of age, while the occupations and the consent are
 * constants.
 */
import { dayAsRecord } from '@host/sample';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';
import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';
import { travelConsent } from './travelConsent';

/**
 * The quarter day averages out leap years: 18 years make 6574.5 days.
 */
const YEAR = 365.25;

/* What the forms for life, health and cancer ask. */

export const askBirthday = (title = 'Date of Birth'): ReusableComponent => ({
  id: 'dateOfBirth',
  title,
  fieldType: 'DATE',
  isMandatory: true,
  isEnabled: true,
  field: {
    type: 'DEFAULT',
    minDate: dayAsRecord(-60 * YEAR),
    maxDate: dayAsRecord(-18 * YEAR),
  },
});

/**
 * Options go from value to label, and their order in the object is the order shown.
 */
export const askChoice = (
  id: string,
  title: string,
  options: Record<string, string>,
): ReusableComponent => ({
  id,
  title,
  fieldType: 'DROPDOWN',
  isMandatory: true,
  isEnabled: true,
  field: {
    type: 'TRAY',
    options: Object.entries(options).map(([value, label]) => ({ value, label })),
  },
});

export const occupations = {
  OFFICE: 'Office work',
  FIELD: 'Work outdoors or with machines',
  DRIVER: 'Driving for a living',
};

/**
 * The inner spread keeps the button label and title, which a bare detail would wipe out.
 */
export const healthConsent: ConsentForm = {
  ...travelConsent,
  consentFormTnC: {
    ...travelConsent.consentFormTnC,
    detail:
      '<p>An agent may call you about health insurance within the next two working days.</p><p><b>You can withdraw at any time.</b></p>',
  },
};
