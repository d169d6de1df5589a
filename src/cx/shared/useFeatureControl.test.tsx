/*
 * Runs the feature control hook against prepared backend answers and checks its value, its
 * callbacks and the number of requests. One query client serves all the tests: within a test its
 * cache lets readers share a value, and clearing it afterwards keeps that value from the next
 * test. `settle` has to be awaited before an answer can be expected in the result.
 */
import { answerRequests } from '@host/testing/backend';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useFeatureControl } from './useFeatureControl';

const client = new QueryClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const settle = () => settleQueries(client);

/**
 * Shared by the readers of a test and reset after it, because the tests compare whole call lists
 * and exact counts.
 */
const callbacks = { onSuccess: jest.fn(), onError: jest.fn(), onSettled: jest.fn() };
const banner = {
  featureControlName: 'cc/hcn/contact-us/enable-commcent-banner',
  type: 'BOOLEAN',
} as const;

afterEach(() => {
  client.clear();
  jest.clearAllMocks();
});

// An empty list is a value, while false, a missing `result` and an empty body all end in the
// error.
test.each([
  [{ result: true }, true],
  [{ result: [] }, []],
  [{ result: false }, undefined],
  [{}, undefined],
  [null, undefined],
])('the answer %j gives the value %j', async (data, value) => {
  answerRequests({ status: 200, data });
  const { result } = renderHook(() => useFeatureControl({ ...banner, ...callbacks }), { wrapper });
  await settle();
  expect(result.current.data).toEqual(value);
  // `onSettled` is called once either way, with undefined after a failure.
  expect(callbacks.onSettled.mock.calls).toEqual([[value]]);
  if (value === undefined) {
    expect(callbacks.onError.mock.calls).toEqual([[new Error('Failed to get feature control')]]);
    expect(callbacks.onSuccess).not.toHaveBeenCalled();
  } else {
    expect(callbacks.onSuccess.mock.calls).toEqual([[value]]);
  }
});

test('readers share one request; a later one sees the value at once and has it refreshed', async () => {
  // Used up in order, one per request: the first two readers share 'old', and each later reader
  // brings on the next answer.
  const sent = answerRequests(
    { status: 200, data: { result: 'old' } },
    { status: 200, data: { result: 'new' } },
    { status: 500 },
    { status: 200, data: { result: '' } },
  );
  // Earlier readers stay mounted, so `result` below goes on showing what later readers fetch.
  const read = () => renderHook(() => useFeatureControl({ ...banner, ...callbacks }), { wrapper });
  read();
  read();
  await settle();
  expect(sent).toHaveLength(1);
  expect(sent[0].body).toMatchObject({ data: banner });

  const { result } = read();
  // Read before settling: 'old' comes from the cache, while the second request is still under way.
  expect(result.current.data).toBe('old');
  await settle();
  expect(result.current.data).toBe('new');
  expect(sent).toHaveLength(2);

  // A request that fails says nothing of the setting, but an empty answer does.
  read();
  await settle();
  expect(result.current).toMatchObject({ isError: true, data: 'new' });
  read();
  await settle();
  expect(result.current).toMatchObject({ isError: true, data: undefined });
});

test('nothing is asked for until the reader is enabled', async () => {
  const sent = answerRequests({ status: 200, data: { result: true } });
  const { rerender, result } = renderHook(
    ({ enabled }: { enabled: boolean }) => useFeatureControl({ ...banner, ...callbacks, enabled }),
    { wrapper, initialProps: { enabled: false } },
  );
  await settle();
  // Checked after settling, so a request that was merely late would be noticed.
  expect(sent).toHaveLength(0);
  rerender({ enabled: true });
  await settle();
  expect(result.current.data).toBe(true);
  expect(sent).toHaveLength(1);

  // The value is told of at once, and again when it has been refreshed.
  rerender({ enabled: false });
  rerender({ enabled: true });
  // The first call came with the fetched value, the second from the cache on enabling again; the
  // refresh adds the third.
  expect(callbacks.onSuccess).toHaveBeenCalledTimes(2);
  await settle();
  expect(callbacks.onSuccess).toHaveBeenCalledTimes(3);
});
