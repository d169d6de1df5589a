import { keepPreviousData, type QueryKey, useQuery } from '@tanstack/react-query';
import type { ServiceError } from '@/shared/services/ServiceError';
import { demandContent } from './noContent';
import { useRestingValue } from './useRestingValue';

interface SearchOptions<Result> {
  /** Names the search, with everything but the text that decides what is found. */
  queryKey: QueryKey;
  /** What stands in the search field. */
  text: string;
  search: (text: string) => Promise<Result>;
  /** Milliseconds for which nobody types before the search begins. */
  delay?: number;
  /** A shorter text isn't searched. */
  minLength?: number;
  enabled?: boolean;
}

/**
 * Searches while somebody types: once the typing rests, and with only the answer to the text as it stands.
 * For results that come page by page give the text of `useRestingValue` to `usePages`.
 */
export function useSearch<Result>({
  queryKey,
  text,
  search,
  delay = 500,
  minLength = 0,
  enabled = true,
}: SearchOptions<Result>) {
  const restingText = useRestingValue(text, delay);
  const isSearched = enabled && text.length >= minLength;
  const isTyping = text !== restingText;
  const query = useQuery<NonNullable<Result>, ServiceError>({
    queryKey: [...queryKey, restingText],
    queryFn: async () => demandContent(await search(restingText)),
    enabled: isSearched && restingText.length >= minLength,
    placeholderData: keepPreviousData,
  });
  const { data, isPlaceholderData, refetch } = query;
  const result = isSearched && !isTyping && !isPlaceholderData ? data : undefined;

  return {
    /** The answer to the text as it stands. */
    result,
    /** The answer that came last, which may be one to an earlier text: for a list that never empties. */
    latestResult: data,
    /** There will be an answer to the text, but not yet. */
    isSearching: isSearched && (isTyping || (query.isFetching && result === undefined)),
    /** Why there is no answer: one that came before stays when it can't be asked for anew. */
    error: isTyping || result ? null : query.error,
    retry: () => {
      refetch({ cancelRefetch: false });
    },
    /** For `useQueryCallbacks`. */
    query,
  };
}
