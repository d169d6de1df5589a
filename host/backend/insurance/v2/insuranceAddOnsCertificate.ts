/*
 * Looks up an insured booking by its item id and answers with its policy. The id is compared as a
 * string, so 12 and "12" find the same booking; without a match `insuranceDetailInfo` is
 * undefined.
 */
import { listInsuredBookings } from '@host/insurance/certificates';
import { sample } from '@host/sample';
import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';

interface AddOnsCertificate {
  data: { insuranceBookingItemId?: string | number };
  answer: { insuranceDetailInfo?: InsuranceDetailInfo };
}

export default sample<AddOnsCertificate>(({ data }) => ({
  insuranceDetailInfo: listInsuredBookings().find(
    ({ insuranceBookingItemId }) => insuranceBookingItemId === `${data.insuranceBookingItemId}`,
  )?.policy,
}));
