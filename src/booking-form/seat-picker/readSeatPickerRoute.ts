import { MISSION_EVENT } from '@/localisation/missionConstants';
import { dateUtils } from '@/shared/dates/dateUtils';
import { removeNullProperties, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { RouteData } from '@/shared/navigation/types';
import type {
  ExperienceBookingSpec,
  ProductInfo,
  SeatMapSpec,
  SeatPickerLaunchProps,
  SeatPickerRouteParams,
} from './seatPickerRecords';

export const ROUTE_EVENT_SEAT_PICKER = `${MISSION_EVENT}/SeatPicker`;
/** Opens where the host has handed over what nobody can read. */
export const ROUTE_EVENT_UNREADABLE = `${MISSION_EVENT}/Unreadable`;

function readParams({
  experienceSeatMapSpec,
  experienceBookingSpec,
  productInfo,
  locale,
  totalLoyaltyPoint,
}: SeatPickerLaunchProps): SeatPickerRouteParams {
  const seatMap: SeatMapSpec = removeNullProperties(JSON.parse(experienceSeatMapSpec));
  // It goes back to the host as it came.
  const booking: ExperienceBookingSpec = JSON.parse(experienceBookingSpec);
  const product: ProductInfo = JSON.parse(productInfo) ?? {};
  const [language] = locale.split('_');
  const date = dateUtils.formatDate(
    yearMonthDayToDate(booking.selectedDate),
    'd MMMM yyyy',
    language,
  );
  if (!date || !seatMap.eventKey) throw new Error('The event needs a key and a day.');
  return {
    experienceSeatMapSpec: seatMap,
    experienceBookingSpec: booking,
    productInfo: product,
    subtitle: [date, booking.selectedTimeSlot.label].filter(Boolean).join(' | '),
    bookingExpiration: seatMap.bookingExpiration,
    seatHoldExpiration: seatMap.seatHoldExpiration,
    totalLoyaltyPoint,
  };
}

export function readSeatPickerRoute(props: SeatPickerLaunchProps): RouteData {
  try {
    return { routeName: ROUTE_EVENT_SEAT_PICKER, params: readParams(props) };
  } catch {
    return { routeName: ROUTE_EVENT_UNREADABLE };
  }
}
