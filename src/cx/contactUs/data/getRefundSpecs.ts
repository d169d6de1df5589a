import type { ContactUsTransaction } from './contactUsData';
import type { BookingRefundSpec } from './refundData';

/** The bookings whose refunds the backend can look up. */
export const getRefundSpecs = (transactions: ContactUsTransaction[]): BookingRefundSpec[] =>
  transactions.flatMap(({ bookingData }) => {
    const { bookingId, itineraryId, productType } = bookingData;
    return bookingId && itineraryId ? [{ bookingId, itineraryId, productType }] : [];
  });
