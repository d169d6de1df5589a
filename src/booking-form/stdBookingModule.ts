import { hostModule } from '@/platform/hostModules';
import type { QVNStdBookingModule } from '@/platform/modules/QVNStdBookingModule';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { ProductType } from './bookingFormConstants';
import type { CreateBookingResponse } from './bookingRecords';

/** A host that can't keep something must not stand between a booking and its payment. */
async function askHost<Answer>(
  ask: (host: QVNStdBookingModule) => Answer,
): Promise<Awaited<Answer> | undefined> {
  try {
    return await ask(hostModule('QVNStdBookingModule'));
  } catch {
    return undefined;
  }
}

/** What the host keeps of bookings: those that were made, and who was their contact. */
export const stdBookingModule = {
  saveToDatabase(response: CreateBookingResponse, owner?: ProductType): void {
    askHost((host) => host.saveToDatabase(response, owner));
  },

  saveBookingContact(contact: TravelerFormData, namePreference?: string): void {
    askHost((host) => host.saveBookingContact(contact, namePreference));
  },

  getSavedBookingContact: (namePreference?: string) =>
    askHost((host) => host.getSavedBookingContact(namePreference)) as Promise<
      TravelerFormData | null | undefined
    >,
};
