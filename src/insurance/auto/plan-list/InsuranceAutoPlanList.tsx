/*
 * Sets up the shared PlanListPage for vehicles: the sub type in the route picks one of two
 * variants, and the page takes its tracking, request and frame from there. The motorcycle variant
 * is the car variant with its own way to select a plan.
 */
import { PlanListPage, type PlanListVariant } from '@/insurance/plans/PlanListPage';
import { ROUTE_INSURANCE_ADDITIONAL_BENEFIT } from '@/insurance/root/insuranceRouteNames';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { PlanListParams } from '@/insurance/shared/planParams';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { AutoPlanListTracking } from './AutoPlanListTracking';
import { CarCallOffer } from './CarCallOffer';

/**
 * Hands the search on together with the whole plan, so the next screen has both.
 */
const getParams = (
  plan: InsurancePlan,
  { productType, productSubType, insuranceProductSpec }: PlanListParams,
) => ({
  insurancePlanId: plan.planId,
  productType,
  productSubType,
  insuranceProductSpec,
  insurancePlan: plan,
});

const car: PlanListVariant = {
  Tracking: AutoPlanListTracking,
  getRequest: ({ productType, insuranceProductSpec }) => ({ productType, insuranceProductSpec }),
  getDetailParams: getParams,
  needsList: true,
  hasBottomInset: true,
  Frame: CarCallOffer,
};

const motorcycle: PlanListVariant = {
  ...car,
  // Selecting goes straight to the additional benefits, with the same parameters that a car's
  // details get.
  select: (plan, params, navigation) =>
    navigation.push(ROUTE_INSURANCE_ADDITIONAL_BENEFIT, getParams(plan, params)),
};

/** The plans for a car, which are selected in their details, or for a motorcycle. */
const AutoPlanList = ({ navigation }: NavigationProps) => (
  <PlanListPage
    variant={navigation.getParam('productSubType') === 'CAR' ? car : motorcycle}
    navigation={navigation}
  />
);

export const InsuranceAutoPlanList = Object.assign(wrapScreen(AutoPlanList), {
  // A function, so the title is looked up when the options are asked for and not while the module
  // loads.
  navigationOptions: () => ({ title: getText('ins_plan_list_header_title') }),
  trackedParams: ['productType', 'productSubType'],
});
