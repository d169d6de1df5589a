import type {
  FLIGHT_COUNTRY_GROUP,
  InsuranceProductSubType,
  InsuranceProductType,
} from './insuranceConstants';
import { insuranceRequest } from './insuranceRequest';

export interface SearchFormRequest {
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType | null;
  countryGroup?: keyof typeof FLIGHT_COUNTRY_GROUP;
  currency?: string;
}

/** Describes the request for what a search form offers: its options, limits and texts. */
export const searchFormRequest = <Form>(type: string) =>
  insuranceRequest<SearchFormRequest, Form>(type, '/v2/productFormV2');
