import type { AppDispatch } from '@/shared/store/createAppStore';
import type {
  BookingPageRequest,
  BookingPageResponse,
  CreateBookingRequest,
  CreateBookingResponse,
  TravelerPickerResponse,
} from './bookingRecords';

/** A request as an action of the store: `dispatch(createBooking(body))` resolves with the answer's body. */
const bookingRequest =
  <Body extends object, Answer>(type: string, path: string) =>
  (body: Body) =>
  async (dispatch: AppDispatch): Promise<Answer> => {
    const { result } = await dispatch({
      type,
      fetch: ({ stdBookingService }) => stdBookingService.fetch<Answer>('POST', path, body),
    });
    return result.data;
  };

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
