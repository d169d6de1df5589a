import type { ReusableComponentOption } from '@/insurance/product-form/ReusableComponent';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';

/** The countries of a list that the backend keeps. */
export const fetchCountriesAction = insuranceRequest<
  { id?: string },
  { countries?: ReusableComponentOption[] }
>('FETCH_COUNTRIES', '/v2/component/countries');
