/*
 * Answers with the details of one claim, put together from the claim itself, the policy it belongs
 * to and fixed ways to reach the insurer. The claim is looked up first, because its productName is
 * what leads to the policy.
 */
import { sample } from '@host/sample';
import type { ClaimDetail } from '@/insurance/claim/read/claimRecords';
import { findClaim } from '../../../claims';
import { listPolicies } from '../../../policies';

interface FetchClaim {
  data: { insuranceClaimId?: string | number };
  answer: ClaimDetail;
}

const logo = (name: string) => `/host/pictures/contacts/${name}.svg`;

export default sample<FetchClaim>(({ data }) => {
  const { id, status, benefitName, productName, providerClaimId, sections } = findClaim(
    data.insuranceClaimId,
  );
  // A claim is tied to its policy by title and not by id, so the two texts must match exactly. If
  // several policies share a title, the first in the list is used.
  const policy = listPolicies().find(({ title }) => title === productName);
  // An add-on policy has its agentBookingId left undefined; any other gets the fixed number.
  return {
    claimId: id,
    claimIdText: 'Claim ID of the insurer',
    status,
    benefitName,
    providerClaimId,
    sections,
    policyDetail: {
      policyId: String(policy?.policyId),
      productName,
      isAddon: policy?.isAddons,
      insuranceBookingItemId: policy?.insuranceBookingItemId,
      bookingIdentifier: policy?.bookingIdentifier,
      agentBookingId: policy?.isAddons ? undefined : 1180420351,
    },
    myClaimInquiryDetail: {
      details: [
        {
          type: 'PHONE',
          info: '+62 21 5550 1470',
          additionalInfo: '(Mon to Fri, 08:00 to 17:00)',
          logoUrl: logo('phone'),
        },
        { type: 'WHATSAPP', info: '+62 811 5550 147', logoUrl: logo('chat') },
        { type: 'EMAIL', info: 'claims@zidov.example', logoUrl: logo('mail') },
        { type: 'Website', info: 'https://zidov.example/claims', logoUrl: logo('web') },
        { type: 'FAX', info: '+62 21 5550 1471', logoUrl: logo('fax') },
      ],
    },
  };
});
