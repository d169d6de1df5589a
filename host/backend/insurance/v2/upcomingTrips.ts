/*
 * Answers with the coming trips of the customer, in the order of their days. The full list has
 * four rows, and the customer decides how many of them are kept.
 */
import { dayInWords, sample } from '@host/sample';
import type { UpcomingTripItem } from '@/insurance/landing/landingPageActions';

interface UpcomingTrips {
  answer: { upcomingTrip: UpcomingTripItem[] };
}

const icon = (product: string) => `/host/pictures/products/${product}.svg`;

/**
 * A function, so that the days are worked out anew for each request. The flight there and the
 * flight back share the booking ID 1180420351, so the ID alone doesn't tell two rows apart.
 */
const trips = (): UpcomingTripItem[] => [
  {
    agentBookingId: 1180420351,
    productType: 'FLIGHT',
    productIcon: icon('flight'),
    title: 'Jakarta (CGK) → Bali / Denpasar (DPS)',
    subtitle: dayInWords(3),
  },
  {
    agentBookingId: 1180420422,
    productType: 'TRAIN',
    bookingType: 'ADDON_WITH_CONTEXT',
    productIcon: icon('train'),
    title: 'Gambir (GMR) → Bandung (BD)',
    subtitle: dayInWords(9),
  },
  {
    agentBookingId: 1180420517,
    productType: 'HOTEL',
    productIcon: icon('hotel'),
    title: 'Padma Terrace Resort & Spa Ubud, Deluxe Room with a View of the Rice Fields',
    subtitle: `${dayInWords(14)}, 3 nights`,
  },
  // The way back, of the first booking.
  {
    agentBookingId: 1180420351,
    productType: 'FLIGHT',
    productIcon: icon('flight'),
    title: 'Bali (DPS) → Jakarta (CGK)',
    subtitle: dayInWords(17),
  },
];

/**
 * one-trip keeps the flight to Bali, no-trips nothing. For other customers the count is undefined,
 * and slice keeps all rows.
 */
const countOf: Record<string, number | undefined> = { 'one-trip': 1, 'no-trips': 0 };

export default sample<UpcomingTrips>(({ customer }) => ({
  upcomingTrip: trips().slice(0, countOf[customer]),
}));
