import { useQueries, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { ServiceError } from '@/shared/services/ServiceError';
import { getPageAhead, getPageOf, PAGE_SIZE, wrapAround } from './nearbyPaging';
import {
  fetchNearbyItems,
  fetchProductTypes,
  type NearbyAnswer,
  type NearbyCentre,
  type NearbyItem,
  type NearbyProductType,
} from './nearbyRequests';

/** What is selected on the map. */
export interface NearbySelection {
  category?: NearbyProductType;
  /** Among all places of the category. */
  index: number;
  totalItems: number;
  /** Nothing while its page loads. */
  place?: NearbyItem;
}

const FIRST_PAGE = { index: 0, pages: [0] };

/** The places around a centre by their categories, ten at a time, and which of them is selected. */
export function useNearbyPlaces(centre: NearbyCentre) {
  const categories = useQuery<{ productTypes?: NearbyProductType[] }, ServiceError>({
    queryKey: ['vacation/productTypes', centre],
    queryFn: () => fetchProductTypes(centre),
  });
  const [chosen, setChosen] = useState<NearbyProductType>();
  const [{ index, pages }, setPosition] = useState(FIRST_PAGE);
  const productTypes = categories.data?.productTypes ?? [];
  const category = chosen ?? productTypes.at(0);

  // Each page has its own answer, so what comes late for another category isn't seen.
  const answers = useQueries({
    queries: (category ? pages : []).map((page) => ({
      queryKey: ['vacation/nearby', centre, category?.id, page],
      queryFn: (): Promise<NearbyAnswer> =>
        fetchNearbyItems({
          pageSize: PAGE_SIZE,
          currentPage: page + 1,
          productId: category?.id ?? null,
          ...centre,
        }),
      staleTime: Number.POSITIVE_INFINITY,
      gcTime: 0,
    })),
  });
  const loaded = answers.flatMap(({ data }) => data ?? []);
  const totalItems = Number(loaded.at(0)?.totalItems ?? 0);
  const findAnswer = (place: number) => answers.at(pages.indexOf(getPageOf(place)));
  const findPlace = (place: number) => findAnswer(place)?.data?.nearbyItems?.[place % PAGE_SIZE];

  const current = answers.length > 0 ? findAnswer(index) : undefined;
  const failed = [categories, current].find((query) => query?.isError && !query.isFetching);
  const selection: NearbySelection = { category, index, totalItems, place: findPlace(index) };

  /** Selects a place, and gives the new selection. */
  function select(next: number, pageAhead = getPageOf(next)): NearbySelection {
    const wanted = new Set([...pages, getPageOf(next), pageAhead]);
    setPosition({ index: next, pages: [...wanted] });
    const answer = pages.includes(getPageOf(next)) ? findAnswer(next) : undefined;
    if (answer?.isError) answer.refetch({ cancelRefetch: false });
    return { ...selection, index: next, place: answer && findPlace(next) };
  }

  return {
    productTypes,
    selection,
    /** Those of the page with the selected one; nothing while it loads. */
    places: current?.data && (current.data.nearbyItems ?? []),
    loadedPages: loaded.length,
    /** There are no places to select. */
    isEmpty:
      (categories.isSuccess && !category) || (current?.data !== undefined && totalItems === 0),
    error: failed?.error as ServiceError | undefined,
    retry: () => {
      failed?.refetch({ cancelRefetch: false });
    },
    chooseCategory(type: NearbyProductType) {
      if (type.id === category?.id) return;
      setChosen(type);
      setPosition(FIRST_PAGE);
    },
    step(by: 1 | -1): NearbySelection {
      const next = wrapAround(index + by, totalItems);
      return select(next, getPageAhead(index, next, by, totalItems));
    },
    /** By its position on the page of the selected one. */
    selectOnPage: (position: number) => select(getPageOf(index) * PAGE_SIZE + position),
  };
}
