import { sample } from '@host/sample';
import type { CreateBookingRequest, CreateBookingResponse } from '@/booking-form/bookingRecords';
import { findVisaCustomer } from '../../../visaCustomers';

export default sample<{ data: CreateBookingRequest; answer: CreateBookingResponse }>(
  ({ customer, times }) => {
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
