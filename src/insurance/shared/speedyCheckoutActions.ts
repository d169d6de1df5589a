import { insuranceRequest } from './insuranceRequest';
import type {
  SpeedyChangeBookingResponse,
  SpeedyPlanDetail,
  SpeedyPlanDetailRequest,
  SpeedyPlanListRequest,
  SpeedyPlanListResponse,
} from './speedyAnswers';

export const fetchInsuranceSpeedyPlans = insuranceRequest<
  SpeedyPlanListRequest,
  SpeedyPlanListResponse
>('FETCH_INSURANCE_CHECKOUT_PLANS', '/v2/speedy/plans', {
  returned: ['InsuranceBookingPageSpec', 'plans.spec'],
});

export const fetchChangeInfo = insuranceRequest<
  { productType?: string },
  SpeedyChangeBookingResponse
>('FETCH_INSURANCE_CHANGE_INFO', '/v2/speedy/changebooking');

export const fetchInsuranceSpeedyDetail = insuranceRequest<
  SpeedyPlanDetailRequest,
  SpeedyPlanDetail
>('FETCH_INSURANCE_CHECKOUT_DETAIL', '/v2/speedy/detail');
