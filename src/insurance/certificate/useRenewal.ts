import { useEffect, useState } from 'react';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import type { PageQuery } from '@/shared/queries/QueryPage';
import { type RenewalCheckingResult, renewalChecking } from './certificateActions';

/** For how long a certificate that is there waits for its offer to renew, in milliseconds. */
const PATIENCE = 1000;

/**
 * Asks whether a policy can be renewed. The offer stands above the certificate and would push it down, so both
 * appear together, unless the offer takes too long. A failure counts as no offer.
 */
export function useRenewal(
  insuranceBookingItemId: string | number | undefined,
  isCertificateThere: boolean,
): PageQuery<RenewalCheckingResult> {
  const check = useInsuranceRequest(renewalChecking);
  const { data, error, isFetching, refetch } = useQuery(
    ['renewalChecking', { insuranceBookingItemId }],
    check,
    { enabled: Boolean(insuranceBookingItemId), retry: false },
  );

  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isCertificateThere) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isCertificateThere]);

  const isAwaited = isFetching && !isLate;
  return { data: data ?? (isAwaited ? undefined : {}), error, isFetching, refetch };
}
