import { hostModule } from '@/platform/hostModules';
import type {
  SeatPickerEventProperties,
  SeatPickerTrackingEvent,
} from './seatPickerTrackingEvents';

const host = () => hostModule('QVNExperienceEventTrackingModule');

/** Events of activity bookings go to the host's own tracking, not to that of the screens. */
export const experienceEventTracking = {
  getPageSessionId: () => host().getPageSessionId(),
  trackEvent: (event: SeatPickerTrackingEvent, properties?: SeatPickerEventProperties) =>
    host().trackEvent(event, properties),
};
