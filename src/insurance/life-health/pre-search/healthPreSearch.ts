import type { InsuranceProductType } from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

interface HealthPreSearchRequest {
  currency: string;
  products: { productType: InsuranceProductType }[];
}

export interface HealthPreSearchProduct {
  id?: string | number;
  productType?: InsuranceProductType;
  productName?: string;
  providerLogo?: string;
  coverages?: string[];
  /** Of a year, at the least. */
  price?: CurrencyValue;
}

export interface HealthPreSearchData {
  products?: HealthPreSearchProduct[];
}

export const fetchInsuranceProviders = insuranceRequest<
  HealthPreSearchRequest,
  HealthPreSearchData
>('FETCH_HEALTH_PRE_PAGE_INSURANCE_PROVIDERS', '/v2/preSearch');
