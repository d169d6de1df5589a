/*
 * Opens the plan list for a vehicle with sampled backend answers and follows a selection from the
 * request to the next screen and the partner events. Each test starts through open, which resets
 * the recorded screen and returns the route parameters with the list of sent requests. The
 * remaining tests cover an answer without plans and the conditions under which a call is offered.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  ROUTE_INSURANCE_ADDITIONAL_BENEFIT,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { findText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsuranceAutoPlanList } from './InsuranceAutoPlanList';

const texts = { t: findText };

let opened: object | undefined;
/**
 * Builds a screen that draws nothing and records its name and parameters in opened when it
 * renders.
 */
const nextScreen =
  (name: string) =>
  ({ navigation }: NavigationProps) => {
    opened = { name, ...navigation.state.params };
    return null;
  };

function open(productSubType: string, insuranceSpecAuto = {}, exceptions = {}) {
  opened = undefined;
  const params = {
    productType: 'AUTO',
    productSubType,
    insuranceProductSpec: { productType: 'AUTO', productSubType, insuranceSpecAuto },
  };
  // The answers must be in place before the render, because the screen asks for its plans as it
  // opens. An entry in exceptions replaces the sample of that name.
  const sent = answerFromSamples('', exceptions);
  renderScreen(InsuranceAutoPlanList, {
    params,
    smartKeys: { i18n: texts, a11y: texts, isDev: false },
    store: createAppStore({ middlewares: insuranceMiddlewares }),
    screens: {
      [ROUTE_INSURANCE_PLAN_DETAIL]: nextScreen('detail'),
      [ROUTE_INSURANCE_ADDITIONAL_BENEFIT]: nextScreen('benefits'),
    },
  });
  return { params, sent };
}

/**
 * A policy that starts on 1 May 2024 and covers one year ends on 30 April 2025, which is the end
 * date expected below.
 */
const spec = {
  year: 2020,
  brand: 'Nuvo',
  model: 'X 1.5',
  plateRegion: 'B',
  policyStartDate: { year: 2024, month: 5, day: 1 },
};
/**
 * Keeps just the events with a property that names a partner event. Events without properties
 * become {} and drop out.
 */
const toPartners = () =>
  host.events
    .map((event) => ('properties' in event ? event.properties : {}))
    .filter((event) => 'event' in event || 'dm_event_name' in event);

// The ids lose their spaces, so "X 1.5" becomes "X1.5", while dm_sub_product keeps them.
test.each([
  {
    productSubType: 'CAR',
    more: { accessories: ['RIMS'] },
    next: 'detail',
    plan: { planId: 4711, planName: 'Full Cover' },
    ids: [
      'INS.CAR.FullCover.Nuvo.X1.5.2020',
      'INS.CAR.TotalLossOnly.Nuvo.X1.5.2020',
      'INS.CAR.FullCoverPlusFlood.Nuvo.X1.5.2020',
    ],
    searched: {
      event: 'car_insurance_searched',
      car_production_year: 2020,
      fb_policy_end_date: '30-04-2025',
      add_protection_car_accessories: true,
      car_accessories: '["RIMS"]',
    },
    attributed: {
      dm_product_type: 'Car-Zidov',
      dm_sub_product: '2020-Nuvo-X 1.5-true',
      dm_qty: '"[\\"RIMS\\"]"',
    },
    selected: { dm_product_type: 'Car-Zidov-FullCover', dm_price: expect.any(String) },
  },
  {
    productSubType: 'MOTORCYCLE',
    more: {},
    next: 'benefits',
    plan: { planId: 4721, planName: 'Ride Safe' },
    ids: ['INS.MTR.RideSafe.Nuvo.X1.5.2020', 'INS.MTR.RideSafePlus.Nuvo.X1.5.2020'],
    searched: { event: 'motor_insurance_searched', motor_brand: 'Nuvo' },
    attributed: { dm_product_type: 'Motor-Zidov', dm_sub_product: '2020-Nuvo-X 1.5' },
    selected: { dm_product_type: 'Motor-Zidov-RideSafe', dm_price: expect.any(String) },
  },
])('a plan for a $productSubType leads to its $next, and the partners hear of it', async (list) => {
  const { productSubType, more, next, plan, ids, searched, attributed, selected } = list;
  const { params, sent } = open(productSubType, { ...spec, ...more });
  // The first button belongs to the first plan, hence ids[0] in the selection events below.
  const [button] = await screen.findAllByText('Select');
  expect(sent).toEqual([
    {
      path: '/v2/insurancePlanCurated',
      body: {
        productType: 'AUTO',
        insuranceProductSpec: params.insuranceProductSpec,
        currency: 'IDR',
      },
    },
  ]);
  fireEvent.press(button);
  await waitFor(() =>
    expect(opened).toEqual({
      name: next,
      insurancePlanId: plan.planId,
      ...params,
      insurancePlan: expect.objectContaining(plan),
    }),
  );
  // Two events come from the loaded list and two from the selection. Their order matters in the
  // comparison below.
  await waitFor(() => expect(toPartners()).toHaveLength(4));
  const content = JSON.stringify(ids);
  expect(toPartners()).toMatchObject([
    { ...searched, plate_region: 'B', coverage_period: 1, fb_content_id: content },
    { ...attributed, dm_content_id: JSON.stringify(content), dm_travel_end_date: '2025-04-30' },
    { insurance_product_name: plan.planName, fb_content_id: ids[0] },
    { ...selected, dm_content_id: ids[0] },
  ]);
});

test('an answer without a list is an empty one', async () => {
  // The answer has a title but no list, so the page shows its empty message and reports no search
  // to the partners.
  open('CAR', spec, { insurancePlanCurated: { title: 'T' } });
  await screen.findByText(/modify your search/);
  expect(toPartners()).toEqual([]);
});

// Only the exact text "true" switches the page on, and even then not for a motorcycle.
test.each([
  ['CAR', 'true', true],
  ['CAR', 'True', false],
  ['MOTORCYCLE', 'true', false],
])('who looks for a %s, with the page switched to "%s", is offered a call: %s', async (...row) => {
  const [productSubType, showPage, isOffered] = row;
  // The feature itself stays disabled in each row, which shows that the offer depends on the
  // property alone.
  host.modules.QVNFeatureControl.getFeature = async () => ({
    enabled: false,
    properties: { 'show-page': showPage },
  });
  open(productSubType, spec);
  await screen.findAllByText('Select');
  // Lets pending promises settle, so that a missing button means no offer rather than a switch
  // that is still being read.
  await act(async () => {});
  expect(Boolean(screen.queryByLabelText('Talk to Insurance Agent'))).toBe(isOffered);
});
