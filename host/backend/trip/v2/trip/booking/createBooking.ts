/*
 * Answers an attempt to book: some customers are refused the first time, and any later attempt
 * succeeds with fixed ids.
 */
import { sample } from '@host/sample';
import type {
  CreateBookingRequest,
  CreateBookingResponse,
  CreateBookingStatus,
} from '@/booking-form/bookingRecords';
import { findVisaCustomer } from '../../../visaCustomers';

/**
 * The error carries as its id the type of the add-on that personAddOns adds for this customer.
 */
const passwordNeeded: CreateBookingStatus = {
  code: 'PRODUCT_ADDONS_ERROR',
  dialog: {
    type: 'SINGLE_BUTTON_DIALOG',
    title: 'Is it you?',
    message: 'Before you are insured, we send a password to your phone.',
    primaryText: 'Send it',
  },
  addOnErrors: {
    errors: [{ id: 'INSURANCE_HEALTH_USER_AUTH', errorCode: 'c8f1d2e7' }],
  },
};

export default sample<{ data: CreateBookingRequest; answer: CreateBookingResponse }>(
  ({ customer, times }) => {
    // This name has no entry in visaCustomers, so the lookup below would give the default, whose
    // first attempt succeeds.
    if (customer === 'asked-for-password' && times === 0) return { status: passwordNeeded };
    const { firstAttempt } = findVisaCustomer(customer);
    if (times === 0 && firstAttempt.code !== 'OK') return { status: firstAttempt };
    return {
      status: { code: 'OK' },
      bookingId: '1190337214',
      invoiceId: '880421906',
      auth: 'f3c9a1',
      payAuth: '7be204',
    };
  },
);
