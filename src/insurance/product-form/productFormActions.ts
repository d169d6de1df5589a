import type {
  InsuranceProductSubType,
  InsuranceProductType,
} from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';
import type { ReusableComponent } from './ReusableComponent';
import type { ReusableComponentAnswer } from './ReusableComponentAnswer';

interface ProductFormRequest {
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

export interface SubmitFormResult {
  /** Any other than "VALID" is a refusal. */
  status?: string;
  errorMessage?: string;
  /** What plans are then asked for with. */
  insuranceProductSpec?: InsuranceProductSpec;
  /** There is one plan only, whose detail comes next. */
  skipPlanList?: boolean;
  /** False where the customer must log in first. */
  userCanSubmit?: boolean;
}

export const fetchFormData = insuranceRequest<ProductFormRequest, ProductFormData>(
  'FETCH_INSURANCE_FORM',
  '/v2/getProductForm',
);

export const submitFormData = insuranceRequest<SubmitFormRequest, SubmitFormResult>(
  'SUBMIT_INSURANCE_FORM',
  '/v2/submitProductForm',
);
