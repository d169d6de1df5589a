import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { useQuery } from '@/insurance/shared/useQuery';
import { type BookingKey, itineraryBridge } from './itineraryBridge';

/** What the screens read of a booking that the host keeps. */
export interface Itinerary {
  itineraryId?: string;
  bookingId?: string;
  cardDetailInfo?: { insuranceDetailInfo?: InsuranceDetailInfo | null } | null;
}

/** Asks the host for a booking, where one is named. The host may know none of that name, which is no failure. */
export const useItinerary = (booking: BookingKey | undefined) =>
  useQuery(['fetchItinerary', booking], fetchItinerary, {
    enabled: Boolean(booking),
    retry: false,
  });

async function fetchItinerary(booking?: BookingKey): Promise<{ itinerary?: Itinerary }> {
  const itinerary =
    (await itineraryBridge.getItineraryWithBookingIdentifier(booking)) ||
    (await itineraryBridge.requestItineraryWithBookingIdentifier(booking));
  return { itinerary: (itinerary as Itinerary) || undefined };
}
