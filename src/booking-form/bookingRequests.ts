import { storeRequest } from '@/shared/services/storeRequest';
import type {
  BookingPageRequest,
  BookingPageResponse,
  CreateBookingRequest,
  CreateBookingResponse,
  TravelerPickerResponse,
} from './bookingRecords';

const bookingRequest = <Body, Answer>(type: string, path: string) =>
  storeRequest<Body, Answer>(type, path, 'stdBookingService');

export const fetchBookingInfo = bookingRequest<BookingPageRequest, BookingPageResponse>(
  'FETCH_BOOKING_INFO',
  '/v2/trip/booking/bookingPage',
);

export const fetchTravelerPicker = bookingRequest<BookingPageRequest, TravelerPickerResponse>(
  'FETCH_BOOKING_INFO',
  '/v2/trip/booking/travelerPicker',
);

export const createBooking = bookingRequest<CreateBookingRequest, CreateBookingResponse>(
  'CREATE_BOOKING',
  '/v2/trip/booking/createBooking',
);
