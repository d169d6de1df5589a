import { sample } from '@host/sample';
import type { CreateBookingResponse } from '@/booking-form/bookingRecords';

export default sample<{ answer: CreateBookingResponse }>(({ times }) =>
  times === 0
    ? { status: { code: 'SOLD_OUT' } }
    : {
        status: { code: 'OK' },
        bookingId: '1190337298',
        invoiceId: '880421977',
        auth: 'c81d02',
        payAuth: '55ab90',
      },
);
