import type { LandingPageType } from './insuranceConstants';

/** Asks for the banners of a page. */
export interface InsurancePageRequest {
  pageType: LandingPageType;
  currency: string;
}

export interface InsurancePageResponse {
  /** What merchandising draws, in this order. */
  sections?: object[];
  /** Whether the page offers insurance for the traveller's next trips. Left out, it does. */
  enableUpcomingTrip?: boolean | null;
}
