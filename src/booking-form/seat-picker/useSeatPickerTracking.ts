import { isPhoneConnected } from '@/platform/isPhoneConnected';
import { useOnce } from '@/shared/navigation/useOnce';
import { experienceEventTracking } from './experienceEventTracking';
import type { SeatPickerEventAction, SeatPickerEventProperties } from './seatPickerTrackingEvents';

function createTracking() {
  let pageSessionId: string | undefined;

  return {
    /** Events from now on belong to another visit, once the host has named it. */
    async renewPageSession(): Promise<void> {
      try {
        pageSessionId = await experienceEventTracking.getPageSessionId();
      } catch {
        // The seats don't wait for it.
      }
    },

    /** An event without a connection is lost. */
    async track(
      action: SeatPickerEventAction,
      properties?: SeatPickerEventProperties,
    ): Promise<void> {
      const event = { pageName: 'seat_map_page', pageSessionId, ...action } as const;
      try {
        if (await isPhoneConnected()) await experienceEventTracking.trackEvent(event, properties);
      } catch {
        // The same.
      }
    },
  };
}

/** The events of one seat picker, tied together by the id that the host gives its visit. */
export const useSeatPickerTracking = () => useOnce(createTracking);
