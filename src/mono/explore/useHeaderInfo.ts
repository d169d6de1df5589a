import { useQuery } from '@tanstack/react-query';
import { demandContent } from '@/shared/queries/noContent';
import { fetchHashtagHeaderInfoApi, type TopicQuery } from './exploreDiscoveryApi';

/** The ids of places stand in paths, which nobody has unescaped yet. Fails for what can't be. */
export function unescapePlace({ geoId, landmarkId, ...query }: TopicQuery): TopicQuery {
  return {
    ...query,
    ...(geoId && { geoId: decodeURI(geoId) }),
    ...(landmarkId && { landmarkId: decodeURI(landmarkId) }),
  };
}

/** What the top of a page tells of the hashtag or the place that `query` names. Nothing is asked without it. */
export function useHeaderInfo(query: TopicQuery | undefined) {
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['explore-header', query],
    queryFn: async () => demandContent(await fetchHashtagHeaderInfoApi(unescapePlace(query ?? {}))),
    enabled: query !== undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    // After a login the page is made anew at once, before the last answer is forgotten.
    refetchOnMount: 'always',
    retry: false,
  });
  return {
    headerData: data,
    isLoading: isFetching,
    isErrorFetch: isError && !isFetching,
    retry: () => refetch({ cancelRefetch: false }),
  };
}
