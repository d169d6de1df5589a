/*
 * Opens insurance certificates and plays the module through which they ask the application for a
 * booking. An opening names its booking by a link or, as from the application's own list, by
 * `bookingIdentifier` in the props. `keepBookings` looks it up in `listInsuredBookings` at each
 * request and shapes the answer for the system in the settings. The ways to help, messages and
 * contact us do nothing but have their announcements.
 */
import type { QVNItineraryModule } from '@/platform/modules/QVNItineraryModule';
import { listInsuredBookings } from '../../insurance/certificates';
import type { HostSettings } from '../../standInHost';
import type { Area } from '../Area';
import { opening } from './opening';

/** Opens the certificate of a booking as the application does from its own list. */
const ofBooking = (title: string, bookingId: string, itineraryId: string) => ({
  title,
  root: 'INSURANCE',
  props: { bookingIdentifier: { bookingId, itineraryId, auth: `auth-${bookingId}` } },
});

export const certificate: Area = {
  openings: {
    'Insurance certificates': [
      opening('For a trip', 'certificate?bookingId=1180420351'),
      ofBooking('For a car, to be renewed', '1180431204', '60071'),
      ofBooking('For a home, to be renewed', '1180431377', '60072'),
      ofBooking('For a life', '1180431519', '60073'),
      ofBooking('For a motorcycle', '1180431688', '60074'),
      ofBooking('Against cancer', '1180431955', '60078'),
      opening('Added to a stay', 'certificate?insuranceBookingItemId=60076'),
      opening(
        'After a claim at the insurer',
        'certificate?insuranceBookingItemId=60076&provider=lintas&success=1',
      ),
      opening('Against food poisoning', 'food-certificate/77'),
      opening('Of an unknown booking', 'certificate?bookingId=1'),
    ],
  },
  // Gets the settings object itself, not values from it, so a change of system or connection
  // counts from the next request.
  modules: ({ settings }) => ({ QVNItineraryModule: keepBookings(settings) }),
  announcements: {
    'QVNItineraryModule.navigateToHelpCenter': () => 'The app opens its help center',
    'QVNItineraryModule.navigateToSendMessage': () => 'The app opens the messages of the booking',
    'QVNItineraryModule.navigateToContactUs': () => 'The app opens contact us',
    'QVNItineraryModule.shareAsScreenshot': () => 'The app shares a picture of the certificate',
  },
};

/** The bookings that the application knows. It has none of them at hand, and asks its backend for each. */
function keepBookings(settings: HostSettings): QVNItineraryModule {
  // Android gets the record as JSON text, other systems get the object. An empty answer passes
  // through unchanged, so it doesn't turn into the text `null`.
  const answer = (record: unknown) =>
    settings.os === 'android' && record ? JSON.stringify(record) : record;
  return {
    ...constants,
    trackOpen() {},
    trackAction() {},
    // Resolves to null for every booking, which leaves `requestItineraryWithBookingIdentifier` as
    // the way to get one.
    getItineraryWithBookingIdentifier: async () => null,
    async requestItineraryWithBookingIdentifier(booking) {
      // Being offline rejects, while an unknown booking resolves to null further down: a caller
      // can tell the two apart.
      if (!settings.isConnected) throw new Error('The phone is offline');
      const { bookingId } = booking as { bookingId?: string };
      // The template turns a number into text, so 1180431204 and `'1180431204'` find the same
      // booking. Just the booking's id is compared; `itineraryId` and `auth` play no part.
      const found = listInsuredBookings().find((insured) => insured.bookingId === `${bookingId}`);
      if (!found) return null;
      // The id of the insurance item goes out under the name `itineraryId`, and the policy lies
      // one level down, in `cardDetailInfo.insuranceDetailInfo`.
      const { insuranceBookingItemId: itineraryId, price, policy } = found;
      const cardDetailInfo = { insuranceDetailInfo: policy };
      return answer({ itineraryId, bookingId, cardDetailInfo, price });
    },
    // Leaves out insurances without a booking id of their own. The list isn't passed through
    // `answer`, so it is an array on Android too.
    getInsuranceCustomItinerary: async () =>
      listInsuredBookings()
        .filter(({ bookingId }) => bookingId)
        .map(({ bookingId, insuranceBookingItemId: itineraryId }) => ({ bookingId, itineraryId })),
    isHelpCenterVisible: async () => true,
    isSendMessageVisible: async () => true,
    tapAccordion() {},
    navigateToHelpCenter() {},
    navigateToSendMessage() {},
    navigateToContactUs() {},
    navigateToPurchaseList() {},
    openSendReceipt: async () => true,
    shareAsScreenshot: async () => true,
  };
}

/**
 * Each value is its name without `ENTRY_POINT_` or `ACTION_`. Being a `const` below
 * `keepBookings`, it is ready in time because that function runs only once the host asks for the
 * modules.
 */
const constants = {
  ENTRY_POINT_ACTIVE_BOOKING: 'ACTIVE_BOOKING',
  ENTRY_POINT_OTHERS: 'OTHERS',
  ENTRY_POINT_RELATED_ITEMS: 'RELATED_ITEMS',
  ENTRY_POINT_TRANSACTION_DETAIL: 'TRANSACTION_DETAIL',
  ACTION_REFUND: 'REFUND',
  ACTION_RESCHEDULE: 'RESCHEDULE',
  ACTION_SEND_ETICKET: 'SEND_ETICKET',
  ACTION_MANAGE_BOOKING: 'MANAGE_BOOKING',
  ACTION_SEND_RECEIPT: 'SEND_RECEIPT',
  ACTION_SUCCESS_SEND_RECEIPT: 'SUCCESS_SEND_RECEIPT',
  ACTION_SEND_COMPANY_RECEIPT: 'SEND_COMPANY_RECEIPT',
  ACTION_SUCCESS_SEND_COMPANY_RECEIPT_UNCHECKED: 'SUCCESS_SEND_COMPANY_RECEIPT_UNCHECKED',
  ACTION_SUCCESS_SEND_COMPANY_RECEIPT_CHECKED: 'SUCCESS_SEND_COMPANY_RECEIPT_CHECKED',
  ACTION_CONTACT_US: 'CONTACT_US',
  ACTION_SEND_MESSAGE: 'SEND_MESSAGE',
  ACTION_SEND_AS_PDF: 'SEND_AS_PDF',
  ACTION_SEND_AS_SCREENSHOT: 'SEND_AS_SCREENSHOT',
  ACTION_HELP_CENTER: 'HELP_CENTER',
  ACTION_EXPAND_NEED_HELP: 'EXPAND_NEED_HELP',
  ACTION_COLLAPSE_NEED_HELP: 'COLLAPSE_NEED_HELP',
};
