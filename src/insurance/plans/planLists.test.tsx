import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { BookingFormRouteParams } from '@/booking-form/BookingAccessor';
import {
  ROUTE_INSURANCE_PAYMENT_DETAIL,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { findText } from '@/localisation/i18nFacade';
import { ROUTE_STD_BOOKING_FORM } from '@/shared/navigation/coreRouteNames';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { RouteParams, ScreenComponent } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { InsurancePaymentDetailPage } from './InsurancePaymentDetailPage';
import {
  InsuranceFlightDelayPlanList,
  InsuranceFlightPlanList,
  InsuranceHealthVenaroTekalPlanList,
  InsurancePlanList,
  InsurancePropertyPlanList,
  InsuranceVisaProtectionPlanList,
} from './planLists';

const texts = { t: findText };

/** What the next screen was opened with. */
let opened: RouteParams;
function NextScreen({ navigation }: NavigationProps) {
  opened = navigation.state.params ?? {};
  return null;
}

const getPayload = () => (opened as BookingFormRouteParams).bookingAccessor.getPayload();

function open(List: ScreenComponent, params: RouteParams, exceptions = {}) {
  opened = {};
  const sent = answerFromSamples('', exceptions);
  const view = renderScreen(List, {
    params,
    smartKeys: { i18n: texts, a11y: texts, isDev: false },
    store: createAppStore({ middlewares: insuranceMiddlewares }),
    screens: {
      [ROUTE_INSURANCE_PLAN_DETAIL]: NextScreen,
      [ROUTE_STD_BOOKING_FORM]: NextScreen,
      [ROUTE_INSURANCE_PAYMENT_DETAIL]: InsurancePaymentDetailPage,
    },
  });
  return { sent, ...view };
}

const pressFirst = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]);

const home = {
  productType: 'PROPERTY',
  productSubType: 'PROPERTY_DAILY',
  insuranceSpecProperty: {
    propertyDailySpec: {
      startDate: { year: 2027, month: 5, day: 1 },
      endDate: { year: 2027, month: 5, day: 3 },
    },
  },
};
const trip = {
  productType: 'FLIGHT',
  productSubType: 'DOMESTIC',
  insuranceSpecFlight: {
    departureDate: { year: 2027, month: 5, day: 10 },
    returnDate: { year: 2027, month: 5, day: 17 },
    numAdult: 2,
    numChildren: 1,
    isInternational: true,
    destinationCountries: ['JP'],
  },
};
const delay = { productType: 'FLIGHT_DELAY' };
const health = { productType: 'HEALTH_VENARO_TEKAL' };

const plan = expect.objectContaining({ planId: expect.any(Number) });
const onTrip = { productType: 'FLIGHT', productSubType: 'FLIGHT_SINGLE_TRIP' };

test.each([
  {
    of: 'a booking',
    List: InsurancePlanList,
    params: { agentBookingId: '7', productType: 'PROPERTY', deeplink: 'quorvanta://x' },
    asks: { agentBookingId: '7', productType: 'PROPERTY' },
    details: { productType: 'PROPERTY', insurancePlan: plan, agentBookingId: '7' },
    books: { agentBookingId: '7', productType: 'PROPERTY', insurancePlanId: 4201 },
    price: 780_000,
  },
  {
    of: 'a home, where the search wins',
    List: InsurancePropertyPlanList,
    params: { productType: 'X', insuranceProductSpec: home },
    asks: { insuranceProductSpec: home },
    details: { productType: 'X', insurancePlan: plan, insuranceProductSpec: home },
    books: { ...home, insurancePlanId: 4201 },
    price: 780_000,
  },
  {
    of: 'a late flight',
    List: InsuranceFlightDelayPlanList,
    params: { ...delay, insuranceProductSpec: delay },
    asks: { insuranceProductSpec: delay },
    details: { ...delay, insuranceProductSpec: delay },
    books: { ...delay, insurancePlanId: 4401 },
    price: 49_000,
  },
  {
    of: 'a trip, where the form’s choice wins',
    List: InsuranceFlightPlanList,
    params: { ...onTrip, insuranceProductSpec: trip },
    asks: { ...onTrip, insuranceProductSpec: trip },
    details: { ...onTrip, insuranceProductSpec: trip, insurancePlan: plan },
    books: { ...trip, ...onTrip, insurancePlanId: 4301 },
    price: 105_000,
  },
])('a plan for $of opens its details, or is booked', async (list) => {
  const { List, params, asks, details, books, price } = list;
  const { sent, unmount } = open(List, params);
  await pressFirst('Coverage Details');
  await waitFor(() =>
    expect(opened).toEqual({ insurancePlanId: books.insurancePlanId, ...details }),
  );
  expect(sent).toEqual([{ path: '/v2/insurancePlanCurated', body: { ...asks, currency: 'IDR' } }]);
  unmount();

  // The navigator warns of the provider among the form's parameters.
  jest.spyOn(console, 'warn').mockImplementation();
  open(List, params);
  await pressFirst('Select');
  await waitFor(() =>
    expect(getPayload()).toEqual({
      addOnProductSpecs: [],
      currency: 'IDR',
      selectedPrice: { selectedPrice: { amount: price, currency: 'IDR', nullOrEmpty: false } },
      selectedProductSpec: { productType: 'INSURANCE', insuranceBookingPageSpec: books },
      trackingSpec: { contexts: {}, searchId: 'INSURANCE' },
    }),
  );
});

test.each([
  {
    of: 'health',
    List: InsuranceHealthVenaroTekalPlanList,
    params: { ...health, productSubType: 'X', insuranceProductSpec: health },
    details: { ...health, insuranceProductSpec: health, insurancePlan: plan },
  },
  {
    of: 'visas',
    List: InsuranceVisaProtectionPlanList,
    params: { ...onTrip, searchId: 's1', insuranceProductSpec: trip },
    details: {
      productType: 'FLIGHT',
      productSubType: null,
      searchId: 's1',
      insuranceProductSpec: trip,
    },
  },
])('a plan for $of is selected in its details', async ({ List, params, details }) => {
  open(List, params);
  await pressFirst('Select');
  await waitFor(() => expect(opened).toEqual({ insurancePlanId: expect.any(Number), ...details }));
  expect(screen.queryByText('Coverage Details')).toBeNull();
});

test.each(['true', 'false'])(
  'with the page for it switched to "%s", health plans offer a call',
  async (showPage) => {
    host.modules.QVNFeatureControl.getFeature = async () => ({
      enabled: false,
      properties: { 'show-page': showPage },
    });
    open(InsuranceHealthVenaroTekalPlanList, { ...health, insuranceProductSpec: health });
    await screen.findAllByText('Select');
    await act(async () => {});
    const isOffered = Boolean(screen.queryByLabelText('Talk to Insurance Agent'));
    expect(String(isOffered)).toBe(showPage);
  },
);

test('who pays in instalments chooses how, and books at the price of one payment', async () => {
  const { sent } = open(InsurancePropertyPlanList, {
    productType: 'PROPERTY',
    insuranceProductSpec: home,
  });
  await screen.findByText('Payment plan up to 12 x Rp 112.000/month');
  const [chosen, next] = ['Home Plus', 'Home Easy'].map((name) =>
    screen.getByRole('button', { name: `Select, ${name}` }),
  );
  fireEvent.press(chosen);
  // Another finger, before the page has changed.
  fireEvent.press(next);
  await screen.findByText('12 x Rp 112.000');
  expect(sent[1].body).toEqual({
    insurancePlanId: 4202,
    currency: 'IDR',
    insuranceProductSpec: home,
  });
  const otherWay = screen.getByText('Once a year');
  fireEvent.press(screen.getByText('Every month'));
  fireEvent.press(otherWay);
  await waitFor(() =>
    expect(getPayload()).toMatchObject({
      selectedPrice: { selectedPrice: { amount: 112_000 } },
      selectedProductSpec: {
        insuranceBookingPageSpec: { insurancePlanId: 4202, insurancePlanPaymentOptionId: 2 },
      },
    }),
  );
});

const events = () =>
  host.events
    .map((event) => ('properties' in event ? event.properties : {}))
    .filter(({ trackingName }) => !trackingName);

test('a list that has failed can be tried again, and each outcome is reported', async () => {
  const exceptions: Record<string, number | undefined> = { insurancePlanCurated: 500 };
  const params = { searchId: 's1', insuranceProductSpec: trip, funnel_source: 'home' };
  open(InsuranceVisaProtectionPlanList, params, exceptions);
  await screen.findByText('Try Again');
  exceptions.insurancePlanCurated = undefined;
  fireEvent.press(screen.getByText('Try Again'));
  await screen.findByText('Travel Light');
  await waitFor(() =>
    expect(events()).toMatchObject([
      {
        pageName: 'VISA_PROTECTION_SEARCH_RESULT_PAGE',
        actionName: 'error',
        actionLabel: '{"searchId":"s1","errorMessage":"Something went wrong, please try again!"}',
        funnelSource: 'home',
      },
      { actionName: 'load', actionLabel: '{"searchId":"s1","planIdList":[4301,4302]}' },
    ]),
  );
});

test.each([
  {
    what: 'an empty list',
    List: InsurancePlanList,
    answer: { insurancePlanList: [] },
    says: /modify your search/,
  },
  {
    what: 'no list of trips',
    List: InsuranceFlightPlanList,
    answer: { title: 'T' },
    says: /modify your search/,
  },
  { what: 'no list of homes', List: InsurancePropertyPlanList, answer: { title: 'T' }, says: 'T' },
  {
    what: 'no list of visas',
    List: InsuranceVisaProtectionPlanList,
    answer: { title: 'T' },
    says: 'Insurance is not available',
  },
])('$what says “$says”', async ({ List, answer, says }) => {
  open(List, {}, { insurancePlanCurated: answer });
  await screen.findByText(says);
});

test.each([
  {
    of: 'a home for two days',
    List: InsurancePropertyPlanList,
    params: { productType: 'PROPERTY', insuranceProductSpec: home },
    searched: [
      {
        event: 'home_insurance_searched',
        home_insurance_type: 'single-trip',
        coverage_period: 2,
        fb_coverage_end_date: '03-05-2027',
        fb_content_id: [
          'INS.HOM.2.Single.HomeBasic',
          'INS.HOM.2.Single.HomePlus',
          'INS.HOM.2.Single.HomeEasy',
          'INS.HOM.2.Single.HomeChoice',
        ],
      },
      { dm_event_name: 'home_insurance_searched', dm_product_type: 'Home-single-trip' },
    ],
    selected: [
      { event: 'home_insurance_selected', fb_content_id: 'INS.HOM.2.Single.HomeBasic' },
      { dm_sub_product: 'single-HomeBasic', dm_price: expect.any(String) },
    ],
  },
  {
    of: 'a trip abroad',
    List: InsuranceFlightPlanList,
    params: { ...onTrip, insuranceProductSpec: trip },
    searched: [
      {
        event: 'insurance_searched',
        num_of_pax: 3,
        coverage_area: 'worldwide',
        destination_country: '["JP"]',
        fb_content_id:
          '["INS.QVN.single.worldwide.7.TravelLight","INS.QVN.single.worldwide.7.TravelFull"]',
      },
      { dm_product_type: 'Flight', dm_destination_city: '"[\\"JP\\"]"' },
    ],
    selected: [
      {
        event: 'insurance_selected',
        insurance_product_name: 'Travel Light',
        fb_content_id: 'INS.QVN.single.worldwide.7.TravelLight',
      },
      { dm_product_type: 'Flight-TravelLight', dm_price: expect.any(String) },
    ],
  },
])('the partners hear of a search for $of and of the chosen plan', async (list) => {
  const { List, params, searched, selected } = list;
  open(List, params);
  const toPartners = () => events().filter((event) => 'event' in event || 'dm_event_name' in event);
  await pressFirst('Coverage Details');
  await waitFor(() => expect(toPartners()).toHaveLength(4));
  expect(toPartners()).toMatchObject([...searched, ...selected]);
  const [search, searchAtAdjust] = toPartners();
  for (const field of ['insurance_product_name', '_valueToSum']) {
    expect(search[field]).toBeUndefined();
  }
  expect(searchAtAdjust).not.toHaveProperty('dm_price');
});
