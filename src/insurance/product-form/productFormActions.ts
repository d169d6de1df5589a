import type {
  InsuranceProductSubType,
  InsuranceProductType,
} from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { SubmitFormResult } from '@/insurance/shared/submitForm';
import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';
import type { ReusableComponent } from './ReusableComponent';
import type { ReusableComponentAnswer } from './ReusableComponentAnswer';

export interface ProductFormRequest {
  productType: InsuranceProductType;
  /** Empty where the product has none. */
  productSubType: InsuranceProductSubType | '';
  currency: string;
}

export interface ProductFormData {
  /** Without any there is nothing on offer. */
  components?: ReusableComponent[];
  /** Stands above the questions. */
  informationText?: string;
  /** Offers a call. */
  consentForm?: ConsentForm;
  /** To be confirmed before the answers are sent: a line each. */
  modalMessage?: { modalTitle?: string; message?: string[]; modalButtonText?: string };
}

interface SubmitFormRequest extends ProductFormRequest {
  answers: ReusableComponentAnswer[];
  insurancePlanPaymentOptionId?: null;
}

export const fetchFormData = insuranceRequest<ProductFormRequest, ProductFormData>(
  'FETCH_INSURANCE_FORM',
  '/v2/getProductForm',
);

export const submitFormData = insuranceRequest<SubmitFormRequest, SubmitFormResult>(
  'SUBMIT_INSURANCE_FORM',
  '/v2/submitProductForm',
  { returned: ['insuranceProductSpec'] },
);
