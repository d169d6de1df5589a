import { settleQueries } from '@host/testing/settleQueries';
import { renderHook } from '@testing-library/react-native';
import { queryClient } from '@/shared/queries/queryClient';
import { useQuery } from './useQuery';

test('each screen asks anew with the request of its key', async () => {
  const request = { from: 'ID' };
  const fetchPlans = jest.fn(async (_request: typeof request) => ['Gold']);
  const open = () => renderHook(() => useQuery(['fetchPlans', request], fetchPlans));

  const first = open();
  await settleQueries(queryClient);
  expect(first.result.current).toMatchObject({ data: ['Gold'], isLoading: false });

  // Below a second screen the first one stays open.
  const second = open();
  expect(second.result.current.isLoading).toBe(true);
  await settleQueries(queryClient);
  expect(fetchPlans.mock.calls).toEqual([[request], [request]]);
  first.unmount();
  second.unmount();
  await settleQueries(queryClient);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('an answer without content is a failure', async () => {
  const onError = jest.fn();
  const { result } = renderHook(() => useQuery('fetchNothing', async () => null, { onError }));
  await settleQueries(queryClient);
  expect(result.current).toMatchObject({ isError: true, isLoading: false });
  expect(onError).toHaveBeenCalledTimes(1);
});
