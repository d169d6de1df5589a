import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { BookingIdentifier } from '@/platform/modules/QVNItineraryModule';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';
import type { CompatNavigation } from '@/shared/navigation/types';
import { fetchInsuranceAddOnsCertificate } from './certificateActions';
import type { InsuranceDetailInfo } from './insuranceDetailInfo';
import { fetchItinerary, type Itinerary } from './itinerary/fetchItinerary';
import type { BookingKey } from './itinerary/itineraryBridge';
import { readRecord } from './readRecord';

/** What a certificate is opened with. */
export interface CertificateParams {
  bookingIdentifier?: BookingKey;
  insuranceBookingItemId?: string | number;
  /** Of an insurance that came with a meal, whose certificate is a page of its own. */
  insuranceBundleEatsId?: string | number;
  /** From where the host opened it. */
  entryPoint?: unknown;
  /** The insurer on whose page a claim was made, and "1" once it was. */
  provider?: unknown;
  success?: unknown;
}

/** What is asked for: a booking of the host, a policy of the backend, or both for the same insurance. */
interface CertificateRequest {
  booking?: BookingKey;
  insuranceBookingItemId?: string | number;
}

export interface Certificate {
  policy: InsuranceDetailInfo;
  itinerary?: Itinerary;
  /** For the header. */
  title?: string;
  bookingId?: string;
}

/** Reads from a screen's parameters which certificate it is to show. */
export function readCertificateRequest({ state }: CompatNavigation) {
  const params: CertificateParams = state.params ?? {};
  const { bookingIdentifier: booking } = params;
  const key = removeNullProperties(readRecord<BookingIdentifier>(booking));
  const insuranceBookingItemId = params.insuranceBookingItemId ?? key.itineraryId;
  return { booking, key, insuranceBookingItemId };
}

/** Loads all that is known of a policy. What the backend says of it counts more than what the host does. */
export function useCertificate(request: CertificateRequest) {
  const fetchAddOns = useInsuranceRequest(fetchInsuranceAddOnsCertificate);
  return useQuery(['fetchCertificate', request], (asked) => fetchCertificate(asked, fetchAddOns));
}

type FetchAddOns = (
  body: Parameters<typeof fetchInsuranceAddOnsCertificate>[0],
) => Promise<{ insuranceDetailInfo?: InsuranceDetailInfo } | undefined>;

async function fetchCertificate(
  { booking, insuranceBookingItemId }: CertificateRequest,
  fetchAddOns: FetchAddOns,
): Promise<Certificate | undefined> {
  const qvLocale = UserProviderModule.getLocale();
  const [itinerary, addOns] = await Promise.all([
    booking ? fetchItinerary(booking) : undefined,
    insuranceBookingItemId ? fetchAddOns({ insuranceBookingItemId, qvLocale }) : undefined,
  ]);
  const booked = removeNullProperties(itinerary?.cardDetailInfo?.insuranceDetailInfo ?? {});
  const own = addOns?.insuranceDetailInfo ?? {};
  const policy = { ...booked, ...own };
  // Nothing to show is a failure, which can be tried again.
  if (Object.keys(policy).length === 0) return undefined;

  const mainProduct = own.insuranceMainProduct;
  return {
    policy,
    itinerary,
    title: (mainProduct ? policy : booked).insuranceProductName,
    bookingId: mainProduct ? mainProduct.mainProductBookingId : itinerary?.bookingId,
  };
}
