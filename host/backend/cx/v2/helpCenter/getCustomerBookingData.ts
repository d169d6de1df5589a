/*
 * Lists the bookings in the life of the requesting customer, reduced to the fields of
 * CustomerBooking. Some names change on the way, such as productType to bookingType, and the
 * booking ID becomes a text.
 */
import { sample } from '@host/sample';
import type { CustomerBooking } from '@/cx/helpCenter/home/homePageQueries';
import { lifeOf } from '../../lives';

export default sample<{ answer: { bookings: CustomerBooking[] } }>(({ customer }) => ({
  bookings: lifeOf(customer).bookings.map(({ bookingData }) => ({
    bookingType: bookingData.productType,
    bookingTitle: bookingData.bookingTitle,
    bookingId: `${bookingData.bookingId}`,
    transactionStateLabel: bookingData.transactionStatusLabel,
    transactionState: bookingData.transactionStatus,
    icon: bookingData.productIcon,
  })),
}));
