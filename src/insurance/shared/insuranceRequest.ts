import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/shared/store/createAppStore';

type InsuranceClient =
  'insuranceService' | 'flightService' | 'paymentService' | 'stdBookingService';

/** A request as an action of the store: `dispatch(fetchPlans(body))` resolves with the answer's body. */
export type InsuranceRequest<Body, Answer> = (
  body: Body,
) => (dispatch: AppDispatch) => Promise<Answer>;

/**
 * Describes a request to the backend:
 *
 *     export const fetchPlans = insuranceRequest<PlansRequest, Plans>('FETCH_PLANS', '/v2/plans');
 */
export const insuranceRequest =
  <Body, Answer>(
    type: string,
    path: string,
    client: InsuranceClient = 'insuranceService',
  ): InsuranceRequest<Body, Answer> =>
  (body) =>
  async (dispatch) => {
    const { result } = await dispatch({
      type,
      fetch: (services) => services[client].fetch<Answer>('POST', path, body as object | undefined),
    });
    return result.data;
  };

/** A request that a screen can send, by a press or as the function of a query. */
export function useInsuranceRequest<Body, Answer>(request: InsuranceRequest<Body, Answer>) {
  const dispatch = useDispatch<AppDispatch>();
  return useCallback((body: Body) => dispatch(request(body)), [dispatch, request]);
}
