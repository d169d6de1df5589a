import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { type BookingKey, itineraryBridge } from './itineraryBridge';

/** What the screens read of a booking that the host keeps. */
export interface Itinerary {
  itineraryId?: string;
  bookingId?: string;
  cardDetailInfo?: { insuranceDetailInfo?: InsuranceDetailInfo | null } | null;
}

/** Gives nothing where the host knows no such booking. */
export async function fetchItinerary(booking: BookingKey): Promise<Itinerary | undefined> {
  const itinerary =
    (await itineraryBridge.getItineraryWithBookingIdentifier(booking)) ||
    (await itineraryBridge.requestItineraryWithBookingIdentifier(booking));
  return (itinerary as Itinerary) || undefined;
}
