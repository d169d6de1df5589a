/** What my insurance is opened with. A link gives texts. */
export interface MyInsuranceParams {
  /** The tab to begin with, counted from 0. */
  initialPage?: string | number;
  /** The policy to scroll to. */
  policyId?: string | number;
}

/** The tab that lists claims. */
export const CLAIM_TAB = 1;
