import type { PhoneNumber } from '@/insurance/product-form/fields/phoneNumber/PhoneNumberInput';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { RouteParams } from '@/shared/navigation/types';

/** What the page that asks for a call is opened with. */
export interface TelemarketingRouteParams extends RouteParams {
  insuranceProductSpec?: InsuranceProductSpec;
  /** The screen that opens it, to which it returns with its result. */
  previousRoute?: string;
  previousQueryParams?: RouteParams & { insuranceProductSpec?: InsuranceProductSpec };
  /** Tells one lead's events from another's. */
  formId?: string;
}

export interface TelemarketingContactDetail {
  name?: string;
  email?: string;
  phone?: PhoneNumber;
}

/** A way to be reached. */
export interface TelemarketingContactOption {
  key: string;
  label?: string;
  selected?: boolean;
}

/** The details that were sent with a lead. */
export interface TelemarketingCustomerDetail {
  contactDetail: TelemarketingContactDetail;
  contactPreference?: TelemarketingContactOption;
}

export interface TelemarketingSubmissionResponse {
  status?: 'SUCCESS' | 'ERROR' | (string & {});
  error?: { errorMessage?: string };
  successInfo?: {
    title?: string;
    image?: string;
    notifMessage?: string;
    notifDescription?: string;
  };
  providerDetail?: { contactNumber?: string; commitmentContact?: string };
}
