import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type {
  TelemarketingContactDetail,
  TelemarketingContactOption,
  TelemarketingCustomerDetail,
  TelemarketingSubmissionResponse,
} from '@/insurance/telemarketing/telemarketingLead';

export interface TelemarketingFormData {
  /** The insurer whose agents call. */
  providerDetail?: {
    title?: string;
    logo?: string;
    info?: string;
    /** The text of the link. */
    labelLink?: string;
    link?: string;
    /** When they call. */
    commitmentContact?: string;
  };
  /** What is known of the customer. */
  contactDetail?: TelemarketingContactDetail;
  contactPreference?: {
    title?: string;
    description?: string;
    contactOptions?: TelemarketingContactOption[];
  };
  /** HTML, which may hold links. */
  consentText?: string;
}

export const fetchTelemarketingFormData = insuranceRequest<
  { insuranceProductSpec?: InsuranceProductSpec },
  TelemarketingFormData
>('FETCH_TELEMARKETING_FORM_DATA', '/v2/telemarketing/loadform');

export const submitTelemarketingForm = insuranceRequest<
  { insuranceProductSpec?: InsuranceProductSpec } & TelemarketingCustomerDetail,
  TelemarketingSubmissionResponse
>('SUBMIT_TELEMARKETING_FORM', '/v2/telemarketing/submit');
