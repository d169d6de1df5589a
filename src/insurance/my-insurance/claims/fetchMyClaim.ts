import { insuranceRequest } from '@/insurance/shared/insuranceRequest';

/** A claim as lists show it. */
export interface ClaimSummary {
  id: string | number;
  productIcon?: string;
  productName?: string;
  benefitName?: string;
  /** The type names the look of a badge. */
  status?: { text?: string; type?: string };
  /** Whom it is for. */
  claimPerson?: string;
  /** As it is shown. */
  submissionTime?: string;
  /** Whether there is more to be seen of it. */
  isClickable?: boolean;
}

export interface MyClaims {
  claims?: ClaimSummary[];
}

/** The claims that are under way, and those that were decided in the last days. */
export const fetchMyClaim = insuranceRequest<void, MyClaims>(
  'FETCH_CLAIM',
  '/v2/claim/myClaim/main/fetch',
);
