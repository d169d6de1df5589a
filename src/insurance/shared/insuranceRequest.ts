import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { ReturnedRecords } from '@/platform/requests/BaseZNKService';
import { type StoreRequest, storeRequest } from '@/shared/services/storeRequest';
import type { AppDispatch } from '@/shared/store/createAppStore';

interface RequestOptions {
  /** The service that answers. */
  client?: 'insuranceService' | 'flightService' | 'paymentService';
  /** The records of the answer that go back to the backend, as `storeRequest` says. */
  returned?: ReturnedRecords;
}

export type InsuranceRequest<Body, Answer> = StoreRequest<Body, Answer>;

/**
 * Describes a request to the backend:
 *
 *     export const fetchPlans = insuranceRequest<PlansRequest, Plans>('FETCH_PLANS', '/v2/plans');
 */
export const insuranceRequest = <Body, Answer>(
  type: string,
  path: string,
  { client = 'insuranceService', returned }: RequestOptions = {},
): InsuranceRequest<Body, Answer> => storeRequest(type, path, client, returned);

/** A request that a screen can send, by a press or as the function of a query. */
export function useInsuranceRequest<Body, Answer>(request: InsuranceRequest<Body, Answer>) {
  const dispatch = useDispatch<AppDispatch>();
  return useCallback((body: Body) => dispatch(request(body)), [dispatch, request]);
}
