import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CERTIFICATE_2,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { MyPolicyEntry } from './fetchMyPolicy';

/** The certificate of a policy. One that came with something else is found by its own id. */
export const getCertificateRoute = ({
  productType,
  isAddons,
  insuranceBookingItemId,
  bookingIdentifier,
  insuranceBundleEatsId,
}: MyPolicyEntry) => ({
  routeName:
    productType === PRODUCT_TYPE.EATS ? ROUTE_INSURANCE_CERTIFICATE_2 : ROUTE_INSURANCE_CERTIFICATE,
  params: {
    ...(isAddons ? { insuranceBookingItemId } : { bookingIdentifier }),
    insuranceBundleEatsId,
    provider: null,
  },
});

export const getRenewalRoute = ({
  productType,
  insuranceBookingItemId,
  bookingIdentifier,
}: MyPolicyEntry) => ({
  routeName:
    productType === PRODUCT_TYPE.PROPERTY
      ? ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY
      : ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  params: { insuranceBookingItemId, bookingIdentifier },
});
