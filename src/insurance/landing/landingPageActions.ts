import { insuranceRequest } from '@/insurance/shared/insuranceRequest';

/** A booking that insurance can be bought for. */
export interface UpcomingTripItem {
  agentBookingId: string | number;
  productType: string;
  /** Set when the insurance is added to the booking. */
  bookingType?: string | null;
  productIcon?: string;
  title?: string;
  subtitle?: string;
}

export interface MyPolicyMenuData {
  myInsuranceIconUrl?: string;
  myInsuranceLabel?: string;
  helpCenterIconUrl?: string;
  helpCenterLabel?: string;
}

export const fetchUpcomingTrip = insuranceRequest<void, { upcomingTrip?: UpcomingTripItem[] }>(
  'FETCH_UPCOMING_TRIP',
  '/v2/upcomingTrips',
);

export const fetchMyPolicyMenu = insuranceRequest<void, MyPolicyMenuData>(
  'FETCH_MY_POLICY_HOMEPAGE',
  '/v2/myPolicy/menu',
);
