import { useState } from 'react';
import {
  cancelTraceWithName,
  startTraceWithName,
  stopTraceWithName,
} from '@/platform/performanceTracer';
import { useLatest } from '@/platform/useLatest';
import { usePages } from '@/shared/queries/usePages';
import { useRestingValue } from '@/shared/queries/useRestingValue';
import { DEFAULT_LIST_CONTENT_ITEM_COUNT } from '@/vacation/shared/vacationConstants';
import { VACATION_CJP_SEARCH_INIT } from '@/vacation/shared/vacationTrackingEvents';
import { searchGeos } from './destinationRequests';

/** Milliseconds for which nobody types before a search begins. */
export const TYPING_REST = 300;

/** The places that a typed text finds, page by page. */
export function useGeoSearch(text: string) {
  const typed = text.trim();
  const latestTyped = useLatest(typed);
  const query = useRestingValue(typed, TYPING_REST, '');

  const fetchPage = async (page: number) => {
    startTraceWithName(VACATION_CJP_SEARCH_INIT);
    const answer = await searchGeos({ query, page, size: DEFAULT_LIST_CONTENT_ITEM_COUNT });
    const end = latestTyped.current === query ? stopTraceWithName : cancelTraceWithName;
    end(VACATION_CJP_SEARCH_INIT);
    return answer;
  };

  const pages = usePages({
    queryKey: ['vacation/geos', query],
    start: 1,
    fetchPage,
    // One that lost its name on the way can't be shown.
    getItems: ({ geos }) => geos?.filter(({ name }) => name),
    getNext: ({ morePage, page }) => (morePage ? Number(page) + 1 : null),
    enabled: query !== '',
  });
  // What comes for a text that has changed meanwhile isn't shown; what stood there before stays until the next search.
  const [wasLoading, setWasLoading] = useState(true);
  const isLoading = pages.isLoading || (wasLoading && typed !== query);
  if (isLoading !== wasLoading) setWasLoading(isLoading);

  return {
    ...pages,
    /** The text to which the places belong. */
    query,
    isLoading,
  };
}
