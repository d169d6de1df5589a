import { type UseQueryOptions, useQuery as useCachedQuery } from '@tanstack/react-query';
import { demandContent } from '@/shared/queries/noContent';
import { queryClient } from '@/shared/queries/queryClient';
import { type QueryCallbacks, useQueryCallbacks } from '@/shared/queries/useQueryCallbacks';

type Key<Request> = string | readonly [name: string, request: Request];

type Options<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn' | 'gcTime'> &
  QueryCallbacks<Data> & {
    /** Milliseconds for which an answer is kept after the last screen that used it; a new one asks all the same. */
    cacheTime?: number;
  };

/**
 * Asks for what a screen shows. The function gets the request of the key; an answer without content is a failure.
 *
 *     const fetchPlan = useInsuranceRequest(fetchInsurancePlanDetail);
 *     const { data, isLoading, error, retry } = useQuery(['fetchInsurancePlanDetail', request], fetchPlan);
 *
 * Prices change and policies too, so each screen asks anew, and `isLoading` holds until the new answer is there.
 */
export function useQuery<Data, Request = void>(
  key: Key<Request>,
  fetch: (request: Request) => Promise<Data>,
  { onSuccess, onError, onSettled, cacheTime = 0, ...options }: Options<NonNullable<Data>> = {},
) {
  const [name, request] = typeof key === 'string' ? [key] : key;
  const query = useCachedQuery(
    {
      staleTime: 0,
      ...options,
      gcTime: cacheTime,
      queryKey: typeof key === 'string' ? [name] : key,
      queryFn: async () => demandContent(await fetch(request as Request)),
    },
    queryClient,
  );
  useQueryCallbacks(query, { onSuccess, onError, onSettled });
  return {
    ...query,
    isLoading: query.isFetching,
    isError: Boolean(query.error),
    retry: query.refetch,
  };
}
