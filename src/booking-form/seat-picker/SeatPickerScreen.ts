import { wrapScreen } from '@/shared/screens/wrapScreen';
import { SeatPickerPage } from './SeatPickerPage';
import { withSeatHoldCountdown } from './withSeatHoldCountdown';

export const SeatPickerScreen = wrapScreen(withSeatHoldCountdown(SeatPickerPage));
