/*
 * Offers the booking form, once without a customer and once for each in `visaCustomerTitles`, and
 * a seat picker whose special cases are chosen by the `event` prop. Contacts that the form saves
 * stay in a map of these modules and come back when the same customer asks with the same kind of
 * name.
 */
import { visaCustomerTitles } from '../backend/trip/visaCustomers';
import { showSeatPicker } from '../page/screens/showSeatPicker';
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
    ],
    'Seats of an event': [
      { title: 'Three tickets for a concert', root: 'EVENT' },
      { title: 'The chart comes at the second try', root: 'EVENT', props: { event: 'late-chart' } },
      { title: 'No seats are left', root: 'EVENT', props: { event: 'sold-out' } },
      { title: 'The seats are held for 20 seconds', root: 'EVENT', props: { event: 'short-hold' } },
    ],
  },
  screens: { EVENT: showSeatPicker },
  modules: ({ settings, readAccount }) => {
    // A guest's keys start with `false` instead of a profile id, so a contact saved before a login
    // isn't found after it.
    const contacts = new Map<string, object>();
    /** The application keeps one for each customer and kind of name. */
    const keyOf = (namePreference?: string) =>
      `${settings.loggedIn && readAccount().profileId} ${namePreference}`;
    return {
      QVNStdBookingModule: {
        saveToDatabase() {},
        saveBookingContact(contact, namePreference) {
          contacts.set(keyOf(namePreference), contact);
        },
        // Resolves to undefined when nothing was saved under the key.
        getSavedBookingContact: async (namePreference) => contacts.get(keyOf(namePreference)),
      },
      QVNExperienceEventTrackingModule: {
        getPageSessionId: async () => `visit-${Date.now().toString(36)}`,
        trackEvent() {},
      },
    };
  },
};
