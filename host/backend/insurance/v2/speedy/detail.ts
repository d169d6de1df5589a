import { sample } from '@host/sample';
import type { SpeedyPlanDetail, SpeedyPlanDetailRequest } from '@/insurance/shared/speedyAnswers';
import type { OfferedInsurance } from '../../../trip/insuranceBookingPage';

/** A plan is named as it was offered. One for luggage pays for nothing else. */
export default sample<
  { data: SpeedyPlanDetailRequest; answer: SpeedyPlanDetail },
  OfferedInsurance
>(({ data, memory, read }) => {
  const detail = read('cover');
  const plan = memory.insurancePlans?.find(({ planId }) => planId === data.insurancePlanId);
  const luggage = plan?.planName?.startsWith('Luggage') && read('luggage')?.benefitInfo;
  return {
    ...detail,
    ...(plan && { productTitle: plan.planName }),
    ...(luggage && { benefitInfo: { ...detail?.benefitInfo, ...luggage } }),
  };
});
