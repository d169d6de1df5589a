import { host } from '@host/testing/host';
import { openInsuranceScreen } from '@host/testing/openInsuranceScreen';
import { putFinger } from '@host/testing/putFinger';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ROUTE_INSURANCE_PAYMENT_DETAIL } from '@/insurance/root/insuranceRouteNames';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { ScreenComponent } from '@/shared/navigation/types';
import type { SumInsuredGroup } from './curatedPlans';
import { placeLabels } from './SliderLabels';
import {
  InsuranceCancerCarePlanList,
  InsuranceLifePlanList,
  InsuranceTermLifePlanList,
} from './sumInsuredLists';

// The navigator warns of the provider among the booking form's parameters.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const birthDate = { year: 1990, month: 4, day: 2 };
const life: InsuranceProductSpec = {
  productType: 'LIFE',
  insuranceSpecLife: { birthDate, coverageSelected: { coverageDuration: 5 } },
};
const termLife: InsuranceProductSpec = {
  productType: 'TERM_LIFE',
  insuranceSpecTermLife: { dateOfBirth: birthDate, termLifeOccupation: 'OFFICE' },
};
const cancer: InsuranceProductSpec = {
  productType: 'CANCER_VN',
  insuranceSpecCancerVN: { dateOfBirth: birthDate },
};

async function open(List: ScreenComponent, search: InsuranceProductSpec, exceptions = {}) {
  const params = { productType: search.productType, insuranceProductSpec: search };
  const list = openInsuranceScreen(List, { params, exceptions });
  await screen.findAllByText('Select');
  return list;
}

const thumb = () => screen.getByRole('adjustable');
const moveThumb = (actionName: 'increment' | 'decrement') =>
  act(async () => fireEvent(thumb(), 'accessibilityAction', { nativeEvent: { actionName } }));
const press = (text: string, index = 0) => fireEvent.press(screen.getAllByText(text)[index]);

test.each([
  {
    List: InsuranceLifePlanList,
    search: life,
    part: 'insuranceSpecLife',
    chosen: { ...life.insuranceSpecLife, maximumCoverage: '1000M' },
    firstId: 4807,
    details: { insurancePlan: expect.objectContaining({ planId: 4807 }) },
  },
  {
    List: InsuranceTermLifePlanList,
    search: termLife,
    part: 'insuranceSpecTermLife',
    chosen: { ...termLife.insuranceSpecTermLife, maximumCoverage: '400M' },
    firstId: 4910,
    details: { productSubType: null },
  },
  {
    List: InsuranceCancerCarePlanList,
    search: cancer,
    part: 'insuranceSpecCancerVN',
    chosen: { ...cancer.insuranceSpecCancerVN, maximumCoverage: '300M' },
    firstId: 5105,
    details: { productSubType: null },
  },
])('the sum chosen for $search.productType is explained and insured', async (list) => {
  const { List, search, part, chosen, firstId, details } = list;
  const { productType } = search;
  const { opened, getSent, unmount } = await open(List, search);
  await moveThumb('increment');
  press('Coverage Details');
  await waitFor(() =>
    expect(opened.at(-1)?.params).toEqual({
      insurancePlanId: firstId,
      productType,
      insuranceProductSpec: { ...search, [part]: chosen },
      ...details,
    }),
  );
  // The list's own search stays as it was, else it would load again.
  expect(getSent('insurancePlanCuratedV2')).toEqual([
    { productType, insuranceProductSpec: search, currency: 'IDR' },
  ]);
  unmount();

  const { getBooking } = await open(List, search);
  await moveThumb('increment');
  press('Select');
  await waitFor(() =>
    expect(getBooking()?.selectedProductSpec.insuranceBookingPageSpec).toEqual({
      insurancePlanId: firstId,
      productType,
      [part]: chosen,
    }),
  );
});

test('a plan in instalments goes on to the ways to pay, with its sum', async () => {
  const { opened } = await open(InsuranceLifePlanList, life);
  press('Select', 1);
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        routeName: ROUTE_INSURANCE_PAYMENT_DETAIL,
        params: {
          insurancePlanId: 4805,
          productType: 'LIFE',
          insuranceProductSpec: { insuranceSpecLife: { maximumCoverage: '500M' } },
        },
      },
    ]),
  );
});

/** In a slider 300 wide, its thumb of 20 passes 280. */
function touchThumb(position: number) {
  const layOut = (part: ReturnType<typeof thumb>, width: number, height: number) =>
    fireEvent(part, 'layout', { nativeEvent: { layout: { width, height } } });
  const slider = screen.getByTestId('slider-container');
  layOut(slider, 300, 30);
  layOut(thumb(), 20, 20);
  const touchArea = slider.find(
    ({ type, props }) => typeof type === 'string' && props.onResponderMove,
  );
  return putFinger(touchArea, position + 24);
}

test('a drag changes the amount alone, and its end the plans', async () => {
  await open(InsuranceLifePlanList, life);
  const price = () => screen.getAllByTestId('plan_item_main_price')[0].props.children;
  const before = price();
  const finger = touchThumb(140);
  finger.moveBy(140);
  screen.getByText('Rp\u00a01.000.000.000');
  expect(price()).toBe(before);
  finger.lift();
  await waitFor(() => expect(price()).not.toBe(before));
  expect(thumb().props.accessibilityValue.text).toBe('Rp\u00a01.000.000.000');
  await waitFor(() =>
    expect(host.events).toContainEqual(
      expect.objectContaining({
        properties: expect.objectContaining({
          actionCategory: 'coverage_radio_button',
          actionLabel: 1_000_000_000,
        }),
      }),
    ),
  );
});

const group = (key: string, more?: Partial<SumInsuredGroup>): SumInsuredGroup => ({
  key,
  keyValue: { amount: Number.parseInt(key, 10), currency: 'IDR' },
  insurancePlans: [{ planId: key, planName: `Plan of ${key}` }],
  ...more,
});

test('a stop without plans of its own is left again, whatever the groups are called', async () => {
  const insurancePlanList = [
    group('7M', { insurancePlans: [] }),
    group('200M'),
    group('100M', { keyLabel: 'x' }),
  ];
  await open(InsuranceTermLifePlanList, termLife, { CuratedV2: { insurancePlanList } });
  // Nothing is marked as the first, so it is the first with plans.
  screen.getByText('Plan of 200M');
  const finger = touchThumb(280 / 9);
  finger.moveBy(280 / 9);
  screen.getByText('Rp\u00a0100');
  finger.moveBy(280);
  finger.lift();
  screen.getByText('Plan of 200M');
  screen.getByText('Rp\u00a0200');
  expect(thumb().props.accessibilityValue.now).toBe(1);
});

test.each([
  ['no groups', []],
  ['only empty groups', [group('1M', { insurancePlans: [] })]],
])('%s are no offer', async (_, insurancePlanList) => {
  openInsuranceScreen(InsuranceLifePlanList, { exceptions: { CuratedV2: { insurancePlanList } } });
  await screen.findByText('Search Again');
});

test('a plan of which little is known shows no keys of texts', async () => {
  const insurancePlanList = [
    group('1M', { insurancePlans: [{ planId: 1, insurancePlanBenefitList: [{}] }] }),
  ];
  openInsuranceScreen(InsuranceLifePlanList, { exceptions: { CuratedV2: { insurancePlanList } } });
  await screen.findByText('Coverage Details');
  expect(screen.queryByText(/plan_/)).toBeNull();
});

test('the partners hear of the age and the sum, and of the period where there is one', async () => {
  const toPartners = () =>
    host.events
      .map((event) => ('properties' in event ? event.properties : {}))
      .filter((event) => 'event' in event);
  await open(InsuranceLifePlanList, life);
  press('Coverage Details');
  const known = { sum_insured: '500M', insurance_product_name: 'Life Basic' };
  await waitFor(() =>
    expect(toPartners()).toMatchObject([
      { event: 'life_insurance_searched', coverage_period: 5 },
      { event: 'life_insurance_selected', coverage_period: 5, ...known },
    ]),
  );
  const { age } = toPartners()[0];
  expect(toPartners()[1].fb_content_id).toBe(`INS.LIF.${age}.5.500M`);
  screen.unmount();

  await open(InsuranceTermLifePlanList, termLife);
  press('Coverage Details');
  await waitFor(() => expect(toPartners()).toHaveLength(3));
  expect(toPartners()[2]).toMatchObject({ age, fb_content_id: `INS.LIF.${age}.300M` });
  expect(toPartners()[2]).not.toHaveProperty('coverage_period');
});

test.each([
  ['each of its labels', [40, 40, 40], { 0: 0, 1: 130, 2: 260 }],
  ['one in three', Array(10).fill(40), { 0: 0, 3: 83, 6: 177, 9: 260 }],
  ['two', [140, 140, 140], { 0: 0, 2: 160 }],
])('a slider with room for %s shows these', (_, widths, starts) => {
  const places = placeLabels(widths, 300, 10).flatMap((start, index) =>
    start === undefined ? [] : [[index, Math.round(start)]],
  );
  expect(Object.fromEntries(places)).toEqual(starts);
});
