import { insuranceRequest } from './insuranceRequest';
import type { InsuranceProductSpec } from './insuranceSpecs';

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

/** Has a search checked before plans are asked for. */
export const submitForm = insuranceRequest<InsuranceProductSpec, SubmitFormResult>(
  'POST_PRODUCT_FORM',
  '/v2/submitForm',
  { returned: ['insuranceProductSpec'] },
);
