/*
 * Answers with the steps of one claim, taken as they stand from the record that findClaim gives
 * for the id.
 */
import { sample } from '@host/sample';
import type { ClaimStatusEntry } from '@/insurance/claim/read/claimRecords';
import { findClaim } from '../../../claims';

interface FetchSteps {
  data: { insuranceClaimId?: string | number };
  answer: { entries?: ClaimStatusEntry[] };
}

export default sample<FetchSteps>(({ data }) => ({
  entries: findClaim(data.insuranceClaimId).steps,
}));
