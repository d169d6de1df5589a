import {
  ROUTE_INSURANCE_CANCER_CARE_FORM,
  ROUTE_INSURANCE_CANCER_CARE_PLAN_LIST,
  ROUTE_INSURANCE_CANCER_FORM,
  ROUTE_INSURANCE_CANCER_PLAN_LIST,
  ROUTE_INSURANCE_HEALTH_FORM,
  ROUTE_INSURANCE_HEALTH_PLAN_LIST,
  ROUTE_INSURANCE_HEALTH_PRE,
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_FORM,
  ROUTE_INSURANCE_LIFE,
  ROUTE_INSURANCE_LIFE_PLAN_LIST,
  ROUTE_INSURANCE_TERM_LIFE_FORM,
  ROUTE_INSURANCE_TERM_LIFE_FORM_V2,
  ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceCancerCareForm } from './cancer/InsuranceCancerCareForm';
import { InsuranceCancerForm } from './cancer/InsuranceCancerForm';
import { InsuranceCancerPlanList } from './cancer/InsuranceCancerPlanList';
import { InsuranceHealthForm } from './hospital-cash/InsuranceHealthForm';
import { InsuranceHealthPlanList } from './hospital-cash/InsuranceHealthPlanList';
import { InsuranceLife } from './life/InsuranceLife';
import { InsuranceTermLifeForm } from './life/InsuranceTermLifeForm';
import { InsuranceHealthPre } from './pre-search/InsuranceHealthPre';
import {
  InsuranceCancerCarePlanList,
  InsuranceLifePlanList,
  InsuranceTermLifePlanList,
} from './sum-insured/sumInsuredLists';
import { InsuranceHealthVenaroTekalFormPage } from './tekal/InsuranceHealthVenaroTekalFormPage';
import { InsuranceTermLifeFormV2 } from './termLife/InsuranceTermLifeFormV2';

export const lifeHealthScreens: ScreenMap = {
  [ROUTE_INSURANCE_LIFE]: deferScreen(() => InsuranceLife),
  [ROUTE_INSURANCE_LIFE_PLAN_LIST]: deferScreen(() => InsuranceLifePlanList),
  [ROUTE_INSURANCE_CANCER_FORM]: deferScreen(() => InsuranceCancerForm),
  [ROUTE_INSURANCE_CANCER_PLAN_LIST]: deferScreen(() => InsuranceCancerPlanList),
  [ROUTE_INSURANCE_CANCER_CARE_FORM]: deferScreen(() => InsuranceCancerCareForm),
  [ROUTE_INSURANCE_CANCER_CARE_PLAN_LIST]: deferScreen(() => InsuranceCancerCarePlanList),
  [ROUTE_INSURANCE_HEALTH_FORM]: deferScreen(() => InsuranceHealthForm),
  [ROUTE_INSURANCE_HEALTH_PLAN_LIST]: deferScreen(() => InsuranceHealthPlanList),
  [ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_FORM]: deferScreen(() => InsuranceHealthVenaroTekalFormPage),
  [ROUTE_INSURANCE_HEALTH_PRE]: deferScreen(() => InsuranceHealthPre),
  [ROUTE_INSURANCE_TERM_LIFE_FORM]: deferScreen(() => InsuranceTermLifeForm),
  [ROUTE_INSURANCE_TERM_LIFE_FORM_V2]: deferScreen(() => InsuranceTermLifeFormV2),
  [ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST]: deferScreen(() => InsuranceTermLifePlanList),
};
