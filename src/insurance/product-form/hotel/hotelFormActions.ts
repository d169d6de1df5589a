import type {
  InsuranceProductSubType,
  InsuranceProductType,
} from '@/insurance/shared/insuranceConstants';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';

export interface HotelFormRequest {
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType | null;
}

export interface HotelProductFormData {
  productType?: InsuranceProductType;
  /** The first node is the form, whose values make up the search. */
  productForm: ViewDescriptionNode[];
}

export const fetchProductForm = insuranceRequest<HotelFormRequest, HotelProductFormData>(
  'FETCH_UPCOMING_TRIP',
  '/v2/productForm',
);
