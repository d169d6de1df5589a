import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { FoodCertificate } from './food/foodCertificate';
import type { InsuranceDetailInfo } from './insuranceDetailInfo';

export interface PolicyRequest {
  insuranceBookingItemId?: string | number;
}

export interface AdditionalBenefitPageItem {
  id?: string | number;
  iconUrl?: string;
  title?: string;
  subtitle?: string;
  description?: string;
}

export interface RenewalCheckingResult {
  /** Empty where a policy can't be renewed. */
  renewalTitle?: string;
  renewalDescription?: string;
  renewalInfoBox?: string;
}

/** The certificate of an insurance that was added to another booking, or of any other by its item. */
export const fetchInsuranceAddOnsCertificate = insuranceRequest<
  PolicyRequest & { qvLocale: string },
  { insuranceDetailInfo?: InsuranceDetailInfo }
>('FETCH_INSURANCE_ADD_ONS_CERTIFICATE', '/v2/insuranceAddOnsCertificate');

export const fetchAdditionalBenefitReview = insuranceRequest<
  PolicyRequest,
  { additionalBenefitPageItemList?: AdditionalBenefitPageItem[] }
>('FETCH_ADDITIONAL_BENEFIT_REVIEW', '/v2/myPolicy/additionalBenefitReview');

/** Sends the certificate to the customer by mail. */
export const resendECertificate = insuranceRequest<
  PolicyRequest,
  { status?: 'SUCCESS' | 'FAILED' | (string & {}); message?: string }
>('RESEND_E_CERTIFICATE', '/v2/myPolicy/resendPolicy');

export const renewalChecking = insuranceRequest<PolicyRequest, RenewalCheckingResult>(
  'RENEWAL_CHECKING',
  '/v2/myPolicy/renewalChecking',
);

export const fetchFoodCertificate = insuranceRequest<
  { insuranceBundleId: string | number; qvLocale: string },
  FoodCertificate
>('FETCH_FOOD_CERTIFICATE', '/v2/insuranceBundleEatsCertificate');
