import { sample } from '@host/sample';
import type { SubmitFormResult } from '@/insurance/product-form/productFormActions';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';

interface SubmitProductForm {
  data: Pick<InsuranceProductSpec, 'productType'>;
  answer: SubmitFormResult;
}

export default sample<SubmitProductForm>(({ data: { productType }, customer }) =>
  customer === 'refused-form'
    ? { status: 'INVALID', errorMessage: 'You must be at least 18 years old to buy this policy.' }
    : { status: 'VALID', insuranceProductSpec: { productType } },
);
