import type { ScreenMap } from '@/shared/navigation/types';
import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { ROUTE_EVENT_SEAT_PICKER, ROUTE_EVENT_UNREADABLE } from './readSeatPickerRoute';
import { SeatPickerScreen } from './SeatPickerScreen';

export const seatPickerScreenMap: ScreenMap = {
  [ROUTE_EVENT_SEAT_PICKER]: SeatPickerScreen,
  [ROUTE_EVENT_UNREADABLE]: ErrorStateView,
};
