import { findLinkPath } from '@/shared/links/findLinkPath';
import { findRoute, type LinkRow } from '@/shared/links/findRoute';
import type { RootInitialProps, RouteData } from '@/shared/navigation/types';
import { getRouteDataByURI } from './insuranceNavigation';
import {
  ROUTE_INSURANCE,
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_PRE_ISSUANCE,
} from './insuranceRouteNames';

/** What the host may hand the root beside a link. */
export interface InsuranceInitialProps extends RootInitialProps {
  /** Opens the certificate of a booking: its record, or that as JSON. */
  bookingIdentifier?: unknown;
  entryPoint?: string;
  /** Opens the review before a policy is issued. */
  bookingReference?: string;
  preIssuanceType?: string;
  isInsurancePaymentReview?: boolean;
  /** Opens the certificate of an add-on. */
  isInsuranceCertificate?: boolean;
  insuranceBookingItemId?: string;
}

/** The first screen of an opening. */
export function getRouteData(initialProps: InsuranceInitialProps): RouteData {
  const { bookingIdentifier, bookingReference, deepLink } = initialProps;
  if (bookingIdentifier) {
    const { entryPoint } = initialProps;
    return { routeName: ROUTE_INSURANCE_CERTIFICATE, params: { bookingIdentifier, entryPoint } };
  }
  if (bookingReference) {
    const { preIssuanceType, isInsurancePaymentReview } = initialProps;
    return {
      routeName: ROUTE_INSURANCE_PRE_ISSUANCE,
      params: { bookingReference, preIssuanceType, isInsurancePaymentReview },
    };
  }
  if (initialProps.isInsuranceCertificate) {
    const { insuranceBookingItemId } = initialProps;
    return { routeName: ROUTE_INSURANCE_CERTIFICATE, params: { insuranceBookingItemId } };
  }
  return getLinkedRoute(deepLink) ?? { routeName: ROUTE_INSURANCE, params: { deepLink } };
}

function getLinkedRoute(deepLink: unknown): RouteData | undefined {
  if (typeof deepLink !== 'string') return undefined;
  const path = findLinkPath(deepLink);
  if (path === undefined) return undefined;
  const query = getQuery(path);
  const queryString = Object.keys(query).length > 0 ? JSON.stringify(query) : undefined;
  // Only screens hand on these records. Whatever a link calls so is a text.
  const { insurancePlan, insuranceProductSpec, ...texts } = query;
  const rows = getRouteDataByURI.map(
    ([pattern, build]): LinkRow => [
      pattern,
      (_, params) => build(deepLink, { ...texts, ...params, queryString }),
    ],
  );
  return findRoute(path, rows.reverse());
}

/** Each "name=value" of a link's query as it stands there. What has another form is left out. */
function getQuery(path: string): Record<string, string> {
  const [, query = ''] = path.split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  return Object.fromEntries(pairs.filter((pair) => pair.length === 2));
}
