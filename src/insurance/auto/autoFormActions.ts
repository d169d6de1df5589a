import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { AccessoriesOffer } from './accessories/AccessoriesPicker';

type OptionValue = string | number;

export interface AutoOption {
  label: string;
  value: OptionValue;
}

/** What the search for a vehicle offers. */
export interface AutoProductForm {
  yearOptions?: AutoOption[];
  plateRegionOptions?: AutoOption[];
  /** The insurer, who tells whether an earlier search still fits. */
  providerId?: string | number;
  policyStartDateDescription?: string;
  maxPolicyStartDate?: YearMonthDay;
  /** What a customer agrees to who asks for a call: HTML behind a link. */
  consentFormTnC?: { title?: string; detail?: string; buttonLabel?: string } | null;
  /** Whether an agent can be asked for help. */
  isTalkToAgentEnabled?: boolean;
  appointmentTimeOptions?: AutoOption[];
  assistDescription?: string;
  assistInquiryDescription?: string;
}

export interface AutoOptionsRequest {
  id: 'BRAND' | 'MODEL';
  type: AutoSubType;
  params: { year?: OptionValue; brand?: OptionValue };
}

export interface Vehicle {
  type: AutoSubType;
  year?: OptionValue;
  brand?: OptionValue;
  model?: OptionValue;
  plateRegion?: OptionValue;
}

export interface AssistanceRequest {
  productType: 'AUTO';
  productSubType: AutoSubType;
  name: string;
  phoneNumber: string;
  appointmentDate: YearMonthDay;
  appointmentTime: OptionValue;
  inquiry?: string;
  /** What was already chosen in the search. */
  additionalData: ChosenVehicle;
}

export interface ChosenVehicle {
  selectedYear?: OptionValue;
  selectedBrand?: OptionValue;
  selectedModel?: OptionValue;
  selectedPlate?: OptionValue;
  accessoriesPrice?: CurrencyValue;
  accessoriesItems?: string[];
}

export const fetchProductFormV2 = searchFormRequest<AutoProductForm>('FETCH_PRODUCT_FORM_V2');

export const fetchAutoProductOptions = insuranceRequest<
  AutoOptionsRequest,
  { options?: AutoOption[] }
>('FETCH_AUTO_OPTIONS', '/v2/auto/getSelectOptions');

export const fetchAutoProductAccessories = insuranceRequest<
  { type: AutoSubType },
  AccessoriesOffer | null
>('FETCH_AUTO_ACCESSORIES', '/v2/auto/getVehicleAccessories');

export const getEstimatedPrice = insuranceRequest<Vehicle, { vehiclePrice?: CurrencyValue }>(
  'GET_ESTIMATED_PRICE',
  '/v2/auto/estimateVehiclePrice',
);

export const submitAssistance = insuranceRequest<
  AssistanceRequest,
  { status?: string; errorMessage?: string }
>('SUBMIT_ASSISTANCE', '/v2/submitAssistance');
