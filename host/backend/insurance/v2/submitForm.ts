/*
 * Accepts or refuses a product form. An accepted spec is given back unchanged, and skipPlanList
 * tells whether the list of plans can be passed over. The customer refused-form gets a message
 * that depends on the product.
 */
import { sample } from '@host/sample';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { SubmitFormResult } from '@/insurance/shared/submitForm';

interface SubmitForm {
  data: InsuranceProductSpec;
  answer: SubmitFormResult;
}

/**
 * A product type without an entry, or none at all, is refused too, but with errorMessage
 * undefined.
 */
const refusals: Record<string, string | undefined> = {
  LIFE: 'You must be 60 years old at most to be insured.',
  HOTEL: 'This hotel can’t be insured for so many nights.',
  FLIGHT: 'Another of your policies covers these days already.',
  AUTO: 'This vehicle is insured already.',
  PROPERTY: 'There is no cover in this area at present.',
};

/**
 * Without a hotel Number gives NaN, and NaN > 1 is false, so the flight decides. A single trip
 * without isInternational counts as one at home.
 */
const hasOnePlan = ({
  productSubType,
  insuranceSpecFlight,
  insuranceSpecHotel,
}: InsuranceProductSpec) =>
  Number(insuranceSpecHotel?.numOfRooms) > 1 ||
  (productSubType === 'FLIGHT_SINGLE_TRIP' && !insuranceSpecFlight?.isInternational);

/** There is only one plan for several rooms, and one for a trip at home. */
export default sample<SubmitForm>(({ data, customer }) =>
  customer === 'refused-form'
    ? { status: 'INVALID', errorMessage: refusals[data.productType ?? ''] }
    : { status: 'VALID', insuranceProductSpec: data, skipPlanList: hasOnePlan(data) },
);
