import { visaCustomerTitles } from '../backend/trip/visaCustomers';
import type { Area } from './Area';

/** The booking form and the seat picker. */
export const booking: Area = {
  packageOfRoot: { booking: 'kit' },
  customers: visaCustomerTitles,
  openings: {
    Booking: [
      { title: 'Visa for one traveler', root: 'booking' },
      ...Object.entries(visaCustomerTitles).map(([customer, title]) => ({
        title,
        root: 'booking',
        customer,
      })),
      { title: 'Seat picker', root: 'EVENT', isToCome: true },
    ],
  },
  modules: () => {
    const contacts = new Map<string | undefined, object>();
    return {
      QVNStdBookingModule: {
        saveToDatabase() {},
        saveBookingContact(contact, namePreference) {
          contacts.set(namePreference, contact);
        },
        getSavedBookingContact: async (namePreference) => contacts.get(namePreference),
      },
    };
  },
};
