import { useQuery } from './useQuery';

/**
 * The options of a searchable list that are asked for each time it opens. Those of an earlier request never show
 * in place of later ones, however late they come:
 *
 *     const { data, fetchData } = useFetchedOptions(['fetchCities', { provinceId }], fetchCities);
 *     <SearchableSelectField … inputHeaderProps={{ data: data?.cities, fetchData, … }} />
 */
export function useFetchedOptions<Answer, Request>(
  key: readonly [name: string, request: Request],
  fetch: (request: Request) => Promise<Answer>,
) {
  const { data, retry } = useQuery(key, fetch, { enabled: false });
  return { data, fetchData: () => retry({ throwOnError: true, cancelRefetch: false }) };
}
