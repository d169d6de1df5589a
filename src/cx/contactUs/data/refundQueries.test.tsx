import { answerRequests } from '@host/testing/backend';
import { settleQueries } from '@host/testing/settleQueries';
import phoneStorage from '@react-native-async-storage/async-storage';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { ContactUsTransaction } from './contactUsData';
import { describeRefundProgress } from './refundMarkerStore';
import { useBookingRefundableItemsData } from './useBookingRefundableItemsData';
import { useBookingRefundProgressData } from './useBookingRefundProgressData';
import { useUserIndicatorData } from './useUserIndicatorData';

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

afterEach(() => client.clear());

const booking = (bookingId: number, productType: string, itineraryId = '7') =>
  ({ bookingData: { bookingId, productType, itineraryId } }) as ContactUsTransaction;

const failure = { status: 500 };
const refundable = (bookingId: number, ...products: string[]) => ({
  status: 200,
  data: {
    status: true,
    bookingIdToRefundableResult: {
      [bookingId]: Object.fromEntries(products.map((product) => [product, { itemStatus: 'OK' }])),
    },
  },
});
const OK = { itemStatus: 'OK' };

test.each([
  {
    title: 'one booking with two products',
    answers: [refundable(1, 'FLIGHT'), refundable(1, 'HOTEL')],
    data: { status: true, bookingIdToRefundableResult: { 1: { FLIGHT: OK, HOTEL: OK } } },
  },
  {
    title: 'a failure beside an answer',
    answers: [failure, refundable(1, 'HOTEL')],
    data: { status: false, bookingIdToRefundableResult: { 1: { HOTEL: OK } } },
  },
  {
    title: 'failures alone',
    answers: [failure, failure],
    error: new Error('Failed to fetch refundable item'),
  },
])('refundable items of $title', async ({ answers, data, error = null }) => {
  const sent = answerRequests(...answers);
  const transactionList = [booking(1, 'FLIGHT'), booking(2, 'BUS', ''), booking(1, 'HOTEL')];
  const { result } = renderHook(
    () => useBookingRefundableItemsData({ transactionList, enabled: true }),
    { wrapper },
  );
  await settleQueries(client);
  expect(result.current).toMatchObject({ data, error });
  expect(sent).toHaveLength(2);
});

test.each([
  [null, { '1_FLIGHT': null, '2_HOTEL': null }],
  [
    { '1_FLIGHT': 'SUBMITTED', '3_TRAIN': null },
    { '1_FLIGHT': 'SUBMITTED', '2_HOTEL': null },
  ],
  ['unreadable', 'unreadable'],
])('refund progress turns the stored markers %j into %j', async (before, after) => {
  const toText = (markers: unknown) =>
    typeof markers === 'string' ? markers : JSON.stringify(markers);
  await phoneStorage.setItem('cx_refund_marker', before ? toText(before) : '');
  const progress = { bookingIdToRefundProgressResult: { 1: { FLIGHT: OK }, 2: { HOTEL: OK } } };
  answerRequests({ status: 200, data: progress });

  const { result } = renderHook(
    () => useBookingRefundProgressData({ transactionList: [], enabled: true }),
    { wrapper },
  );
  await settleQueries(client);
  expect(result.current.data).toEqual(progress);
  expect(await phoneStorage.getItem('cx_refund_marker')).toBe(toText(after));
});

test.each([
  [{ trialTier: true, trialProgram: { tierTrialDestination: 'GOLD' } }, 'GOLD', 'gold.png'],
  [{ trialTier: false, trialProgram: { tierTrialDestination: 'GOLD' } }, 'SILVER', undefined],
  [{ user: null }, 'NON_PRIORITY', undefined],
])('the indicator %j means the tier %s', async (indicator, priorityLabel, badge) => {
  answerRequests(
    { status: 200, data: { indicator: { user: { tierLabel: 'SILVER' }, ...indicator } } },
    { status: 200, data: { CC_PRIORITY_BADGE: { GOLD: { link: 'gold.png' } } } },
  );
  const { result } = renderHook(() => useUserIndicatorData({ enabled: true }), { wrapper });
  await settleQueries(client);
  expect(result.current.data).toEqual({ priorityLabel, indicator: badge });
});

test.each([
  ['', undefined],
  ['{"1_FLIGHT":"SUBMITTED"}', 'FALSE'],
  ['{"1_FLIGHT":null}', 'TRUE'],
])('with the stored markers %j events tell of news: %s', async (stored, isNeedAction) => {
  await phoneStorage.setItem('cx_refund_marker', stored);
  const item = { bookingId: 1, productType: 'FLIGHT' };
  const progress = { itemStatus: 'OK', refundProgressMarker: 'SUBMITTED' };
  expect(await describeRefundProgress(item, progress)).toEqual({
    generalRefundStatus: 'SUBMITTED',
    isNeedAction,
  });
});
