/*
 * Opens the review of an insurance in two ways: as a screen that `showInsuranceReview` draws, and
 * as the root `INSURANCE`, which gets its booking by props instead of a link.
 */
import { showInsuranceReview } from '../../page/screens/showInsuranceReview';
import type { Area } from '../Area';

/**
 * Handed over as an object in one opening and as JSON text in the other, so both forms carry the
 * same booking.
 */
const bookingReference = { bookingId: '1180431990', invoiceId: '55013', auth: 'auth-1180431990' };

export const preIssuance: Area = {
  screens: { ZNKInsurancePreIssuance: showInsuranceReview },
  openings: {
    'Before an insurance is issued': [
      { title: 'Review in the app’s own page', root: 'ZNKInsurancePreIssuance' },
      { title: 'Review of a booking', root: 'INSURANCE', props: { bookingReference } },
      {
        title: 'Review before paying',
        root: 'INSURANCE',
        props: {
          bookingReference: JSON.stringify(bookingReference),
          isInsurancePaymentReview: true,
        },
      },
    ],
  },
};
