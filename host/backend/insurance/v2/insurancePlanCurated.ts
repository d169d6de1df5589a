/*
 * Answers a plan search from the file of the product, then fits the plans to the customer and the
 * trip. The plans are also kept in `memory.insurancePlans`, where the payment options and the plan
 * details look them up by id. They are kept after the totals are reckoned, so those later answers
 * show the same prices.
 */
import { dayInWords, sample } from '@host/sample';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { OfferedInsurance } from '../../trip/insuranceBookingPage';
import { readAnswer } from '../readAnswer';

interface PlanList {
  data: InsurancePlansRequest;
  answer: InsurancePlanListData;
}

/** The plans of each product, or of a sub-type, lie in a file of their own. For a flight to Komodo there is only one. */
export default sample<PlanList, OfferedInsurance>((request) => {
  const { data, customer, memory } = request;
  const { insuranceProductSpec, productType, agentBookingId } = data;
  const type = insuranceProductSpec?.productType ?? productType ?? '';
  // A sub-type without an answer of its own falls back to the product type.
  const answer =
    readAnswer(request, insuranceProductSpec?.productSubType ?? type) ?? readAnswer(request, type);
  // Returning here leaves the plans of an earlier search in memory.
  if (!answer) return undefined;
  const trip = insuranceProductSpec?.insuranceSpecFlight;
  const [flight] = trip?.awayFlight ?? [];
  const offered = answer.insurancePlanList?.slice(
    0,
    flight?.arrivalAirport === 'LBJ' ? 1 : undefined,
  );
  // Without a trip this is 1, so the totals stay as they are. For 2 adults and 1 child, a total of
  // 100,000 becomes 300,000.
  const travelers = Number(trip?.numAdult ?? 1) + Number(trip?.numChildren ?? 0);
  const plans = (choosePlans[customer]?.(answer) ?? offered)?.map((plan) => ({
    ...plan,
    totalPrice: plan.totalPrice && {
      ...plan.totalPrice,
      amount: Number(plan.totalPrice.amount) * travelers,
    },
  }));
  memory.insurancePlans = plans;
  return {
    ...answer,
    insurancePlanList: plans,
    agentBookingId,
    bookingInfo:
      answer.productType === 'HOTEL'
        ? [`Check-in: ${dayInWords(14)}`, `Check-out: ${dayInWords(17)}`, '2 guests, 1 room']
        : [],
  };
});

/**
 * The plans are taken in turn, but each copy needs an id of its own to be found in memory: 5000 to
 * 5039.
 */
const repeatPlans = ({ insurancePlanList = [] }: InsurancePlanListData) =>
  Array.from({ length: 40 }, (_, index) => ({
    ...insurancePlanList[index % insurancePlanList.length],
    planId: 5000 + index,
    planName: `Plan ${index + 1}`,
  }));

const choosePlans: Record<string, typeof repeatPlans | undefined> = {
  'no-plans': () => [],
  'forty-plans': repeatPlans,
};
