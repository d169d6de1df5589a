import type { ReturnedRecords } from '@/platform/requests/BaseZNKService';
import { storeRequest } from '@/shared/services/storeRequest';
import type {
  BookingPageRequest,
  BookingPageResponse,
  CreateBookingRequest,
  CreateBookingResponse,
  TravelerPickerResponse,
} from './bookingRecords';

const bookingRequest = <Body, Answer>(type: string, path: string, returned?: ReturnedRecords) =>
  storeRequest<Body, Answer>(type, path, 'stdBookingService', returned);

export const fetchBookingInfo = bookingRequest<BookingPageRequest, BookingPageResponse>(
  'FETCH_BOOKING_INFO',
  '/v2/trip/booking/bookingPage',
  [
    'trackingSpec',
    'cardDisplay.productInformations.insuranceBookingProductInformation.insuranceBookingPageSpec',
    'cardDisplay.productInformations.visaBookingProductInformation.visaBookingPageSpec',
  ],
);

export const fetchTravelerPicker = bookingRequest<BookingPageRequest, TravelerPickerResponse>(
  'FETCH_BOOKING_INFO',
  '/v2/trip/booking/travelerPicker',
);

export const createBooking = bookingRequest<CreateBookingRequest, CreateBookingResponse>(
  'CREATE_BOOKING',
  '/v2/trip/booking/createBooking',
);
