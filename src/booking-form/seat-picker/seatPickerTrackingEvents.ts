import { isiOS } from '@/platform/operatingSystem';
import { dateUtils } from '@/shared/dates/dateUtils';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { ExperienceBookingSpec, ProductInfo } from './seatPickerRecords';

export interface SeatPickerEventAction {
  actionCategory: string;
  actionName: string;
  /** An iPhone's host takes it as a text. */
  nonInteraction: boolean | string;
}

export interface SeatPickerTrackingEvent extends SeatPickerEventAction {
  pageName: 'seat_map_page';
  pageSessionId?: string;
}

export interface SeatPickerEventProperties {
  product: string;
  timeToExpiry: string;
  visitDate: string;
  selectedTicket?: string;
  selectedPaxUnits?: string;
}

const action = (
  actionCategory: string,
  actionName: string,
  nonInteraction = false,
): SeatPickerEventAction => ({
  actionCategory,
  actionName,
  nonInteraction: isiOS() ? String(nonInteraction) : nonInteraction,
});

export const eventActionPageLoad = action('page', 'load', true);
export const eventActionPageError = action('page', 'error', true);
export const eventActionTimerExpire = action('selection_timer', 'expire', true);
export const eventActionSubmitCTA = action('book_button', 'click');
export const eventActionSubmitConfirmation = action('continue_button', 'click');
export const eventActionSubmitCancel = action('check_seats_button', 'click');
export const eventActionBackButton = action('back_button', 'click');

/** What is booked, in texts. The selection is what the customer has chosen before the seats. */
export function generateEventProperties(
  productInfo: ProductInfo,
  remaining: number,
  experienceBookingSpec: ExperienceBookingSpec,
  withSelection = true,
): SeatPickerEventProperties {
  const { selectedDate, selectedTimeSlot, experienceBookingTicketEntranceType } =
    experienceBookingSpec;
  const properties = {
    product: JSON.stringify(productInfo),
    timeToExpiry: String(remaining),
    visitDate: dateUtils.formatDate(yearMonthDayToDate(selectedDate), 'yyyy-MM-dd'),
  };
  if (!withSelection) return properties;
  const { id, name } = productInfo;
  return {
    ...properties,
    selectedTicket: JSON.stringify({ id, name, timeSlot: selectedTimeSlot }),
    selectedPaxUnits: JSON.stringify(
      (experienceBookingTicketEntranceType ?? []).map(({ identifier, number, totalPrice }) => ({
        name: identifier,
        pax: number,
        perPaxGBV: totalPrice?.currencyValue?.amount,
        perPaxSellingPrice: totalPrice?.currencyValue?.amount,
      })),
    ),
  };
}
