import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

export interface InsurancePaymentDetail {
  paymentInstructionsTitle?: string;
  /** HTML. */
  paymentInstructions?: string;
  /** HTML, folded away at first. */
  paymentInstructionDescriptionMore?: string;
  selectPaymentPlanTitle?: string;
  selectPaymentPlanSubTitle?: string;
  paymentOptions?: InsurancePaymentOption[];
}

export interface InsurancePaymentOption {
  insurancePlanPaymentOptionId?: string | number;
  /** Names the option. */
  paymentFrequencyUnitType?: string;
  paymentFrequencyDetails?: string[];
  /** The number of payments. */
  paymentFrequency?: number;
  /** Of a single payment. */
  price?: CurrencyValue;
}

interface PaymentDetailRequest {
  insurancePlanId?: string | number;
  agentBookingId?: string | number;
  currency?: string;
  insuranceProductSpec?: InsuranceProductSpec;
}

/** The ways to pay one plan. */
export const fetchPaymentDetail = insuranceRequest<PaymentDetailRequest, InsurancePaymentDetail>(
  'FETCH_PAYMENT_DETAIL',
  '/v2/insurancePaymentOptions',
);
