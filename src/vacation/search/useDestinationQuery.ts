import { useRef, useState } from 'react';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  type VacationEventFields,
  vacationEventSearchDestination,
} from '@/vacation/shared/vacationTrackingEvents';
import { TYPING_REST } from './useGeoSearch';

type SearchFields = Pick<VacationEventFields, 'pageName' | 'geoId' | 'geoName' | 'entryPoint'>;

/** What stands in the search box. Reports what was typed, once that rests. */
export function useDestinationQuery(fields: SearchFields, initial = '') {
  const [query, setQuery] = useState(initial);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const onQueryChange = (searchKeyword: string) => {
    setQuery(searchKeyword);
    clearTimeout(rest.current);
    if (!searchKeyword) return;
    rest.current = setTimeout(
      () =>
        VacationTrackingHandler.trackEvent(
          vacationEventSearchDestination({ ...fields, searchKeyword }),
        ),
      TYPING_REST,
    );
  };
  return { query, onQueryChange };
}
