import { getRouteData } from './getRouteData';
import * as routeNames from './insuranceRouteNames';
import { insuranceScreenMap } from './insuranceScreenMap';

const LANDING = 'Insurance';
const fallback = (link: string) => ({ funnel_source: link, funnel_id: 0 });

test.each`
  link                                                       | screen                                  | params
  ${'quorvanta://insurance'}                                 | ${LANDING}                              | ${{}}
  ${'quorvanta://insurance?funnel_source=a%20b&a=1=2&b'}     | ${LANDING}                              | ${{ funnel_source: 'a%20b', queryString: '{"funnel_source":"a%20b"}' }}
  ${'https://www.quorvanta.com/en-id/insurance/life?x=1'}    | ${'InsuranceLife'}                      | ${{ productType: 'LIFE', x: '1' }}
  ${'quorvanta://Insurance/MyInsurance/'}                    | ${'InsuranceMyInsurance'}               | ${{}}
  ${'quorvanta://insurance/mypolicy/P-7'}                    | ${'InsuranceMyInsurance'}               | ${{ policyId: 'P-7' }}
  ${'quorvanta://insurance/modal/plan_detail/123'}           | ${'ModalPlanDetail'}                    | ${{ insurancePlanId: '123' }}
  ${'quorvanta://insurance/plan_list/7/health_cancer'}       | ${'InsurancePlanList'}                  | ${{ agentBookingId: '7', productType: 'HEALTH_CANCER' }}
  ${'quorvanta://insurance/travel/schengen'}                 | ${'InsuranceFlightSchengenForm'}        | ${{ productSubType: 'INTERNATIONAL' }}
  ${'quorvanta://insurance/travel/visa-protection'}          | ${'InsuranceVisaProtectionForm'}        | ${{ productSubType: 'FLIGHT_VISA' }}
  ${'quorvanta://insurance/travel/flight-delay'}             | ${'InsuranceFlightDelay'}               | ${{ productType: 'FLIGHT_DELAY' }}
  ${'quorvanta://insurance/travel/TH'}                       | ${'InsuranceFlightForm'}                | ${{ country: 'TH', productSubType: 'INTERNATIONAL' }}
  ${'quorvanta://insurance/travel?type=DOMESTIC'}            | ${'InsuranceFlightForm'}                | ${{ productSubType: 'DOMESTIC' }}
  ${'quorvanta://insurance/travel?type=domestic'}            | ${LANDING}                              | ${fallback}
  ${'quorvanta://insurance/form/Flight'}                     | ${'InsuranceFlightForm'}                | ${{ productType: 'FLIGHT' }}
  ${'quorvanta://insurance/form/hotel'}                      | ${'InsuranceProductForm'}               | ${{ productType: 'HOTEL' }}
  ${'quorvanta://insurance/form/auto/car'}                   | ${'InsuranceProductForm'}               | ${{ productType: 'AUTO', productSubType: 'CAR' }}
  ${'quorvanta://insurance/form/auto/domestic'}              | ${LANDING}                              | ${fallback}
  ${'quorvanta://insurance/form/constructor'}                | ${LANDING}                              | ${fallback}
  ${'quorvanta://insurance/form/repurchase_speedy'}          | ${LANDING}                              | ${fallback}
  ${'quorvanta://insurance/car/B-1234-XY'}                   | ${'InsuranceAutoForm'}                  | ${{ productSubType: 'CAR', plateCode: 'B-1234-XY' }}
  ${'quorvanta://insurance/motorcycle?productSubType=bus'}   | ${'InsuranceAutoForm'}                  | ${{ productSubType: 'MOTORCYCLE' }}
  ${'quorvanta://insurance/health/IDR/100000'}               | ${'InsuranceHealthForm'}                | ${{ currency: 'IDR', dailyCashBenefit: '100000' }}
  ${'quorvanta://insurance/health/TERM_LIFE'}                | ${'InsuranceTermLifeFormV2'}            | ${{ productType: 'TERM_LIFE' }}
  ${'quorvanta://insurance/health?type=TERM_LIFE'}           | ${'InsuranceHealthPre'}                 | ${{ type: 'TERM_LIFE' }}
  ${'quorvanta://insurance/health?type=HEALTH_VENARO_TEKAL'} | ${'InsuranceHealthVenaroTekalFormPage'} | ${{ productType: 'HEALTH_VENARO_TEKAL' }}
  ${'quorvanta://insurance/certificate?bookingId=123'}       | ${'InsuranceCertificate'}               | ${{ bookingIdentifier: { bookingId: '123' } }}
  ${'quorvanta://insurance/food-certificate/77'}             | ${'InsuranceCertificate2'}              | ${{ insuranceBundleEatsId: '77', bundleId: '77' }}
`('$link opens $screen', ({ link, screen, params }) => {
  const route = getRouteData({ rootTag: 1, deepLink: link });
  expect(route.routeName).toBe(`Insurance/${screen}`);
  if (params === fallback) expect(route.params).toEqual(fallback(link));
  else expect(route.params).toMatchObject({ deeplink: link, ...params });
});

test.each([
  [{ deepLink: 'quorvanta://unknown/path' }, LANDING, { deepLink: 'quorvanta://unknown/path' }],
  [{}, LANDING, { deepLink: undefined }],
  [
    { deepLink: 'quorvanta://insurance?insurancePlan=x' },
    LANDING,
    { deeplink: 'quorvanta://insurance?insurancePlan=x', queryString: '{"insurancePlan":"x"}' },
  ],
  [
    { bookingIdentifier: { bookingId: '1' }, entryPoint: 'x', deepLink: 'quorvanta://insurance' },
    'InsuranceCertificate',
    { bookingIdentifier: { bookingId: '1' }, entryPoint: 'x' },
  ],
  [
    { bookingReference: 'R', isInsuranceCertificate: true },
    'InsurancePreIssuance',
    { bookingReference: 'R' },
  ],
  [
    { isInsuranceCertificate: true, insuranceBookingItemId: '9' },
    'InsuranceCertificate',
    { insuranceBookingItemId: '9' },
  ],
])('%j opens %s', (initialProps, screen, params) => {
  expect(getRouteData({ rootTag: 1, ...initialProps })).toEqual({
    routeName: `Insurance/${screen}`,
    params,
  });
});

test('every route has a screen', () => {
  expect(Object.keys(insuranceScreenMap).sort()).toEqual(Object.values(routeNames).sort());
});
