import { setBookingContact } from '@/shared/store/bookingActions';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { AppStore } from '@/shared/store/createAppStore';
import { getBookingContact } from '../bookingDataSelector';
import type { BookingPageResponse } from '../bookingRecords';
import {
  getBookingContactNamePreference,
  getBookingContactPreFillSpec,
} from '../bookingResponseSelector';
import { getTravelerForm } from '../bookingTravelerSelector';
import { stdBookingModule } from '../stdBookingModule';
import { listTravelerGroups } from '../travelerSlots';
import { selectBookingData } from './bookingContexts';

/** An empty record tells of nobody, whatever the server calls it. */
const isSomebody = (person?: TravelerFormData | null): person is TravelerFormData =>
  Object.keys(getTravelerForm(person ?? undefined) ?? {}).length > 0;

/**
 * Enters the contact and the travelers that are known already. Called once for each answer that the page shows;
 * what has been entered meanwhile stays. What is known in part only waits in the form of its person.
 */
export async function preFillBooking(
  response: BookingPageResponse,
  { dispatch, getState }: AppStore,
  isOpen: () => boolean,
): Promise<void> {
  const getData = () => selectBookingData(getState());

  for (const { preFills, entries, setTraveler } of listTravelerGroups(response, getData())) {
    preFills.forEach(({ preFillData, partialPreFill }, index) => {
      if (partialPreFill || !isSomebody(preFillData) || entries[index]) return;
      dispatch(setTraveler(index, preFillData));
    });
  }

  const preFill = getBookingContactPreFillSpec(response);
  if (preFill?.partialPreFill) return;
  // Or else whom the customer named in an earlier booking.
  const contact = preFill
    ? preFill.preFillData
    : await stdBookingModule.getSavedBookingContact(getBookingContactNamePreference(response));
  if (!isSomebody(contact) || !isOpen() || getBookingContact(getData())) return;
  dispatch(setBookingContact(contact));
}
