import { dayInWords, sample } from '@host/sample';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { OfferedInsurance } from '../../trip/insuranceBookingPage';

interface PlanList {
  data: InsurancePlansRequest;
  answer: InsurancePlanListData;
}

/** The plans of each product lie in a file of their own. */
export default sample<PlanList, OfferedInsurance>(({ data, customer, memory, read }) => {
  const { insuranceProductSpec, productType, agentBookingId } = data;
  const answer = read(insuranceProductSpec?.productType ?? productType ?? '');
  if (!answer) return undefined;
  memory.insurancePlans = answer.insurancePlanList;
  if (customer === 'no-plans') return { ...answer, insurancePlanList: [] };
  if (customer === 'forty-plans') return { ...answer, insurancePlanList: repeatPlans(answer) };
  const isStay = answer.productType === 'HOTEL';
  return {
    ...answer,
    agentBookingId,
    bookingInfo: isStay
      ? [`Check-in: ${dayInWords(14)}`, `Check-out: ${dayInWords(17)}`, '2 guests, 1 room']
      : [],
  };
});

const repeatPlans = ({ insurancePlanList = [] }: InsurancePlanListData) =>
  Array.from({ length: 40 }, (_, index) => ({
    ...insurancePlanList[index % insurancePlanList.length],
    planId: 5000 + index,
    planName: `Plan ${index + 1}`,
  }));
