import { ROUTE_INSURANCE_PRODUCT_FORM } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceProductForm } from './hotel/InsuranceProductForm';

export const productFormScreens: ScreenMap = {
  [ROUTE_INSURANCE_PRODUCT_FORM]: deferScreen(() => InsuranceProductForm),
};
