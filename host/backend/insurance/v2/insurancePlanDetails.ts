import { sample } from '@host/sample';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import type { InsurancePlanDetailRequest } from '@/insurance/shared/insurancePlanDetailActions';
import type { OfferedInsurance } from '../../trip/insuranceBookingPage';

interface PlanDetail {
  data: InsurancePlanDetailRequest;
  answer: InsurancePlanDetailData;
}

/** By the first two digits of a plan's id. */
const products: Record<string, string | undefined> = {
  41: 'HOTEL',
  42: 'PROPERTY',
  43: 'FLIGHT',
  44: 'FLIGHT_DELAY',
  45: 'HEALTH',
  46: 'HEALTH',
  47: 'AUTO',
  51: 'HEALTH_CANCER',
  48: 'LIFE',
  49: 'TERM_LIFE',
};

/** The cover of each product lies in a file of its own, and a plan is named and priced as it was offered. */
export default sample<PlanDetail, OfferedInsurance>(({ data, customer, memory, read }) => {
  if (customer === 'no-plans') return { insurancePlanId: 0 };
  const { insurancePlanId, insuranceProductSpec, productType } = data;
  const product = products[String(insurancePlanId).slice(0, 2)];
  const detail = read(product ?? insuranceProductSpec?.productType ?? productType ?? '');
  const terms = read('terms') as InsurancePlanDetailData['insurancePlanTnC'];
  const plan = memory.insurancePlans?.find(({ planId }) => String(planId) === `${insurancePlanId}`);
  return {
    ...(detail ?? read('HOTEL')),
    ...(plan && {
      insurancePlanId: Number(plan.planId),
      providerLogo: plan.imageLogo,
      planTitle: plan.planName,
      totalPrice: plan.totalPrice,
      hasInstallment: plan.hasInstallment,
      installmentDisplay: plan.installmentDisplay,
      premiumPrices: plan.premiumPrices,
    }),
    insurancePlanTnC: { ...terms, ...detail?.insurancePlanTnC },
  };
});
