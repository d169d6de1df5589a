import type { BookingKey } from '@/insurance/certificate/itinerary/itineraryBridge';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';

type Id = string | number;

/** A text in a badge, whose look the type names. */
interface Label {
  text?: string;
  type?: string;
}

/** What the customer is insured by. */
export interface MyPolicyEntry {
  policyId?: Id;
  /** Stands before the id. */
  policyText?: string;
  productIconUrl?: string;
  productType?: string;
  status?: Label;
  title?: string;
  subTitle?: string[];
  policyTags?: Label[];
  /** Says that the policy can be renewed, and why now. */
  insuranceRenewalSection?: { title?: string; iconUrl?: string; descriptions?: string[] };
  /** Whether something is to be done about it: what `myPolicyAction` names. */
  renewableProduct?: boolean;
  /** "RENEW" or "PAY". */
  myPolicyAction?: string;
  insuranceBookingItemId?: Id;
  bookingIdentifier?: BookingKey;
  insuranceBundleEatsId?: Id;
  /** Whether it was added to a booking of something else. */
  isAddons?: boolean;
}

/** Whatever the application knows of the customer's insurance bookings. */
interface MyPolicyRequest {
  bookingIdentifiers: unknown;
}

export interface MyPolicies {
  myPolicyEntries?: MyPolicyEntry[];
}

export const fetchMyPolicy = insuranceRequest<MyPolicyRequest, MyPolicies>(
  'FETCH_MY_POLICY',
  '/v2/myPolicy/fetch',
  { returned: ['myPolicyEntries.bookingIdentifier'] },
);
