import { hostModule } from '@/platform/hostModules';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { ProductType } from './bookingFormConstants';
import type { CreateBookingResponse } from './bookingRecords';

const host = () => hostModule('QVNStdBookingModule');

/** What the host keeps of bookings: those that were made, and who was their contact. */
export const stdBookingModule = {
  saveToDatabase(response: CreateBookingResponse, owner?: ProductType): void {
    host().saveToDatabase(response, owner);
  },

  saveBookingContact(contact: TravelerFormData, namePreference?: string): void {
    host().saveBookingContact(contact, namePreference);
  },

  getSavedBookingContact: (namePreference?: string) =>
    host().getSavedBookingContact(namePreference) as Promise<TravelerFormData | null | undefined>,
};
