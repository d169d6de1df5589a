import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import type { InsuranceProductType } from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';

interface TelemarketingLeadRequest {
  /** Those of the consent's questions. */
  answers: ReusableComponentAnswer[];
  productType: InsuranceProductType;
  /** Always empty, also for products that have sub-types. */
  productSubType: '';
  currency: string;
}

interface TelemarketingLeadAnswer {
  status?: 'SUCCESS' | 'ERROR' | (string & {});
  message?: string;
  errorMessage?: string;
}

export interface TelemarketingTrackingUpdate {
  insuranceProductSpec: InsuranceBookingPageSpec;
  documents?: UploadedPhoto[];
  vehicleDetail?: { color: ''; engineNumber: string; chasisNumber: string };
  email: string | null;
  phoneNumber: string | null;
}

/** Asks for a call beside a search. */
export const telemarketingTrackLead = insuranceRequest<
  TelemarketingLeadRequest,
  TelemarketingLeadAnswer
>('SUBMIT_TELEMARKETING_LEAD', '/v2/telemarketingLead');

/** Tells the agents how far a booking for a car has come. */
export const telemarketingTrack = insuranceRequest<TelemarketingTrackingUpdate, unknown>(
  'UPDATE_TELEMARKETING_TRACKING',
  '/v2/telemarketing/tracking',
);

export const createQuotation = insuranceRequest<object, unknown>(
  'CREATE_AUTO_QUOTATION',
  '/v2/auto/createquotation',
);
