import { sample } from '@host/sample';
import type { SubmitFormResult } from '@/insurance/product-form/productFormActions';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';

interface SubmitForm {
  data: InsuranceProductSpec;
  answer: SubmitFormResult;
}

/** For several rooms there is one plan only. */
export default sample<SubmitForm>(({ data: { insuranceSpecHotel }, customer }) =>
  customer === 'refused-form'
    ? { status: 'INVALID', errorMessage: 'This hotel can’t be insured for so many nights.' }
    : { status: 'VALID', skipPlanList: Number(insuranceSpecHotel?.numOfRooms) > 1 },
);
