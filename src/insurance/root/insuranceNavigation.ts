import {
  type AutoSubType,
  FLIGHT_PRODUCT_SUB_TYPE,
  PRODUCT_SUB_TYPE,
  PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import type { RouteData, RouteParams } from '@/shared/navigation/types';
import { DEEPLINK } from './insuranceDeepLinks';
import {
  ROUTE_INSURANCE,
  ROUTE_INSURANCE_AUTO_FORM,
  ROUTE_INSURANCE_CANCER_CARE_FORM,
  ROUTE_INSURANCE_CANCER_FORM,
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CERTIFICATE_2,
  ROUTE_INSURANCE_CLAIM_DETAIL,
  ROUTE_INSURANCE_FLIGHT_DELAY,
  ROUTE_INSURANCE_FLIGHT_FORM,
  ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM,
  ROUTE_INSURANCE_HEALTH_FORM,
  ROUTE_INSURANCE_HEALTH_PRE,
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_FORM,
  ROUTE_INSURANCE_HOME_PROTECTION,
  ROUTE_INSURANCE_LIFE,
  ROUTE_INSURANCE_MODAL_PLAN_CLAIM,
  ROUTE_INSURANCE_MODAL_PLAN_COVERAGE,
  ROUTE_INSURANCE_MODAL_PLAN_DETAIL,
  ROUTE_INSURANCE_MODAL_PLAN_TNC,
  ROUTE_INSURANCE_MY_INSURANCE,
  ROUTE_INSURANCE_PLAN_LIST,
  ROUTE_INSURANCE_PRODUCT_FORM,
  ROUTE_INSURANCE_SPEEDY_LIST,
  ROUTE_INSURANCE_TERM_LIFE_FORM_V2,
  ROUTE_INSURANCE_VISA_PROTECTION_FORM,
} from './insuranceRouteNames';

/** What the path and the query of a link say, in the link's own writing; `queryString` is the query as JSON. */
type InsuranceLinkParams = Record<string, string | undefined>;

/** Turns a whole link and its parameters into the screen that it opens. */
type RouteBuilder = (deeplink: string, params: InsuranceLinkParams) => RouteData;

/** Opens one screen with everything that the link says, which also wins over the screen's own parameters. */
const open =
  (routeName: string, own?: RouteParams): RouteBuilder =>
  (deeplink, params) => ({ routeName, params: { ...own, deeplink, ...params } });

/** A link of a product that isn't there opens the landing page, which reports where its visitor came from. */
const openAsUnknown = (deeplink: string): RouteData => ({
  routeName: ROUTE_INSURANCE,
  params: { funnel_source: deeplink, funnel_id: 0 },
});

const openPlan =
  (routeName: string): RouteBuilder =>
  (deeplink, { planId, ...rest }) => ({
    routeName,
    params: { insurancePlanId: planId, deeplink, ...rest },
  });

export const createLandingPageNavigationObject = open(ROUTE_INSURANCE);
export const createPlanDetailNavigationObject = openPlan(ROUTE_INSURANCE_MODAL_PLAN_DETAIL);
export const createPlanTnCNavigationObject = openPlan(ROUTE_INSURANCE_MODAL_PLAN_TNC);
export const createPlanCoverageNavigationObject = openPlan(ROUTE_INSURANCE_MODAL_PLAN_COVERAGE);
export const createPlanClaimNavigationObject = openPlan(ROUTE_INSURANCE_MODAL_PLAN_CLAIM);

export const createPlanListNavigationObject: RouteBuilder = (
  deeplink,
  { agentBookingId, productType = '', ...rest },
) => ({
  routeName: ROUTE_INSURANCE_PLAN_LIST,
  params: { agentBookingId, productType: productType.toUpperCase(), deeplink, ...rest },
});

const getFormRoute = (productType: string) =>
  productType === PRODUCT_TYPE.FLIGHT ? ROUTE_INSURANCE_FLIGHT_FORM : ROUTE_INSURANCE_PRODUCT_FORM;

export const createFormNavigationObject: RouteBuilder = (
  deeplink,
  { productType: written = '', ...rest },
) => {
  const productType = written.toUpperCase();
  if (!Object.hasOwn(PRODUCT_TYPE, productType)) return openAsUnknown(deeplink);
  return { routeName: getFormRoute(productType), params: { productType, deeplink, ...rest } };
};

export const createForm1NavigationObject: RouteBuilder = (
  deeplink,
  { productType: writtenType = '', productSubType: writtenSubType = '', ...rest },
) => {
  const productType = writtenType.toUpperCase();
  const productSubType = writtenSubType.toUpperCase();
  const subTypes: Record<string, object> = PRODUCT_SUB_TYPE;
  const isKnown =
    Object.hasOwn(subTypes, productType) && Object.hasOwn(subTypes[productType], productSubType);
  if (!isKnown) return openAsUnknown(deeplink);
  return {
    routeName: getFormRoute(productType),
    params: { productType, productSubType, deeplink, ...rest },
  };
};

/** The form knows these vehicles only, so a query that names anything else doesn't count. */
const openVehicle =
  (vehicle: AutoSubType): RouteBuilder =>
  (deeplink, { productSubType = vehicle, ...rest }) => ({
    routeName: ROUTE_INSURANCE_AUTO_FORM,
    params: {
      productType: PRODUCT_TYPE.AUTO,
      productSubType: Object.hasOwn(PRODUCT_SUB_TYPE.AUTO, productSubType)
        ? productSubType
        : vehicle,
      deeplink,
      ...rest,
    },
  });

export const createCarNavigationObject = openVehicle('CAR');
export const createMotorcycleNavigationObject = openVehicle('MOTORCYCLE');

export const createHealth2NavigationObject = open(ROUTE_INSURANCE_HEALTH_FORM, {
  productType: PRODUCT_TYPE.HEALTH,
});

/** The health products that have links of their own, by the `type` in the link. */
const healthForms = new Map([
  ['HOSPITAL_CASH_PLAN', createHealth2NavigationObject],
  [
    'HEALTH_VENARO_TEKAL',
    open(ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_FORM, {
      productType: PRODUCT_TYPE.HEALTH_VENARO_TEKAL,
    }),
  ],
  ['CANCER_PLAN', open(ROUTE_INSURANCE_CANCER_FORM, { productType: PRODUCT_TYPE.HEALTH_CANCER })],
]);

const openHealthChoice = open(ROUTE_INSURANCE_HEALTH_PRE);

const openTermLifeForm = open(ROUTE_INSURANCE_TERM_LIFE_FORM_V2, {
  productType: PRODUCT_TYPE.TERM_LIFE,
});

export const createHealthNavigationObject: RouteBuilder = (deeplink, params) =>
  (healthForms.get(params.type ?? '') ?? openHealthChoice)(deeplink, params);

export const createHealth3NavigationObject: RouteBuilder = (deeplink, params) =>
  (params.type === 'TERM_LIFE' ? openTermLifeForm : createHealthNavigationObject)(deeplink, params);

export const createPropertyProtectionNavigationObject = open(ROUTE_INSURANCE_HOME_PROTECTION, {
  productType: PRODUCT_TYPE.PROPERTY,
});

export const createMyInsuranceNavigationObject = open(ROUTE_INSURANCE_MY_INSURANCE);

export const createMyPolicyNavigationObject = open(ROUTE_INSURANCE_MY_INSURANCE, {
  policyId: undefined,
});

export const createClaimDetailNavigationObject: RouteBuilder = (
  deeplink,
  { claimId, ...rest },
) => ({
  routeName: ROUTE_INSURANCE_CLAIM_DETAIL,
  params: { insuranceClaimId: claimId, deeplink, ...rest },
});

/** Travel insurance to a country, or of a type. */
export const createFlightNavigationObject: RouteBuilder = (
  deeplink,
  { type, country, ...rest },
) => {
  if (type && !Object.hasOwn(FLIGHT_PRODUCT_SUB_TYPE, type)) return openAsUnknown(deeplink);
  return {
    routeName: ROUTE_INSURANCE_FLIGHT_FORM,
    params: {
      productType: PRODUCT_TYPE.FLIGHT,
      productSubType: country ? FLIGHT_PRODUCT_SUB_TYPE.INTERNATIONAL : type || undefined,
      deeplink,
      country,
      ...rest,
    },
  };
};

export const createUrlSchengenNavigationObject = open(ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM, {
  productType: PRODUCT_TYPE.FLIGHT,
  productSubType: FLIGHT_PRODUCT_SUB_TYPE.INTERNATIONAL,
});

export const createVisaProtectionNavigationObject = open(ROUTE_INSURANCE_VISA_PROTECTION_FORM, {
  productType: PRODUCT_TYPE.FLIGHT,
  productSubType: FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_VISA,
});

export const createUrlFlightDelayNavigationObject = open(ROUTE_INSURANCE_FLIGHT_DELAY, {
  productType: PRODUCT_TYPE.FLIGHT_DELAY,
});

export const createLifeNavigationObject = open(ROUTE_INSURANCE_LIFE, {
  productType: PRODUCT_TYPE.LIFE,
});

export const createCancerCareNavigationObject = open(ROUTE_INSURANCE_CANCER_CARE_FORM, {
  productType: PRODUCT_TYPE.CANCER_VN,
  productSubType: null,
});

export const createSpeedyCheckoutNavigationObject = open(ROUTE_INSURANCE_SPEEDY_LIST);

export const createFoodPoisoningCertificateNavigationObject: RouteBuilder = (deeplink, params) => ({
  routeName: ROUTE_INSURANCE_CERTIFICATE_2,
  params: {
    productType: PRODUCT_TYPE.EATS,
    deeplink,
    insuranceBundleEatsId: params.bundleId,
    ...params,
  },
});

/** The certificate of an add-on, or of a whole booking. */
export const createCertificateNavigationObject: RouteBuilder = (deeplink, params) => ({
  routeName: ROUTE_INSURANCE_CERTIFICATE,
  params: params.insuranceBookingItemId
    ? { deeplink, ...params }
    : { deeplink, bookingIdentifier: { bookingId: params.bookingId }, ...params },
});

/** Which screen a link opens. Where several paths fit, the last of them counts: "travel/schengen" is no country. */
export const getRouteDataByURI: readonly (readonly [path: string, build: RouteBuilder])[] = [
  [DEEPLINK.QVNT_LANDING_PAGE, createLandingPageNavigationObject],
  [DEEPLINK.QVNT_MODAL_PLAN_DETAIL, createPlanDetailNavigationObject],
  [DEEPLINK.QVNT_MODAL_PLAN_TNC, createPlanTnCNavigationObject],
  [DEEPLINK.QVNT_MODAL_PLAN_COVERAGE, createPlanCoverageNavigationObject],
  [DEEPLINK.QVNT_MODAL_PLAN_CLAIM, createPlanClaimNavigationObject],
  [DEEPLINK.QVNT_PLAN_LIST, createPlanListNavigationObject],
  [DEEPLINK.QVNT_FORM, createFormNavigationObject],
  [DEEPLINK.QVNT_FORM_1, createForm1NavigationObject],
  [DEEPLINK.QVNT_CAR_2, createCarNavigationObject],
  [DEEPLINK.QVNT_MOTORCYCLE_2, createMotorcycleNavigationObject],
  [DEEPLINK.QVNT_HEALTH_2, createHealth2NavigationObject],
  [DEEPLINK.QVNT_HEALTH_3, createHealth3NavigationObject],
  [DEEPLINK.QVNT_PROPERTY_PROTECTION_2, createPropertyProtectionNavigationObject],
  [DEEPLINK.QVNT_MY_INSURANCE, createMyInsuranceNavigationObject],
  [DEEPLINK.QVNT_FLIGHT, createFlightNavigationObject],
  [DEEPLINK.QVNT_CLAIM_DETAIL, createClaimDetailNavigationObject],
  [DEEPLINK.QVNT_MY_POLICY, createMyPolicyNavigationObject],
  [DEEPLINK.URL_FLIGHT, createFlightNavigationObject],
  [DEEPLINK.URL_MY_POLICY, createMyPolicyNavigationObject],
  [DEEPLINK.URL_SCHENGEN, createUrlSchengenNavigationObject],
  [DEEPLINK.URL_VISA_SCHENGEN, createUrlSchengenNavigationObject],
  [DEEPLINK.URL_VISA_PROTECTION, createVisaProtectionNavigationObject],
  [DEEPLINK.URL_FLIGHT_DELAY, createUrlFlightDelayNavigationObject],
  [DEEPLINK.QVNT_URL_LIFE, createLifeNavigationObject],
  [DEEPLINK.QVNT_URL_CAR, createCarNavigationObject],
  [DEEPLINK.QVNT_URL_CANCER_CARE, createCancerCareNavigationObject],
  [DEEPLINK.QVNT_URL_FLIGHT_DELAY, createUrlFlightDelayNavigationObject],
  [DEEPLINK.QVNT_URL_MOTORCYCLE, createMotorcycleNavigationObject],
  [DEEPLINK.QVNT_URL_PROPERTY_PROTECTION, createPropertyProtectionNavigationObject],
  [DEEPLINK.QVNT_URL_HEALTH, createHealthNavigationObject],
  [DEEPLINK.QVNT_SPEEDY_LIST, createSpeedyCheckoutNavigationObject],
  [DEEPLINK.QVNT_FOOD_CERTIFICATE, createFoodPoisoningCertificateNavigationObject],
  [DEEPLINK.QVNT_CERTIFICATE, createCertificateNavigationObject],
];
