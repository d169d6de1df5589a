import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { demandContent } from '@/shared/queries/noContent';
import type { TopicFilterListResponse } from '../exploreFeedApi';
import type { TopicFilter } from '../exploreItems';

type FetchFilters = () => Promise<TopicFilterListResponse | undefined>;

export interface TopicFiltersOptions {
  fetchFilters: FetchFilters;
  /** The remote setting that describes one more topic, in front of the others. */
  featureName: string;
  isLoggedIn: boolean;
  /** The topic to begin with, by its value. */
  deeplinkFilter?: string;
}

const NO_TOPICS: TopicFilter[] = [];

/** The topics of a tab, of which one can be chosen at a time. Those who log in or out get their own. */
export function useTopicFilters({
  fetchFilters,
  featureName,
  isLoggedIn,
  deeplinkFilter,
}: TopicFiltersOptions) {
  const { data, isPending, isError, refetch } = useQuery({
    queryKey: ['explore-topics', featureName, isLoggedIn],
    queryFn: () => readFilters(fetchFilters, featureName),
  });

  // Topics stay when newer ones can't be read.
  const [known, setKnown] = useState({ filters: NO_TOPICS, deeplinkFilter });
  const [selectedFilters, setSelectedFilters] = useState(NO_TOPICS);
  if (data && (data !== known.filters || deeplinkFilter !== known.deeplinkFilter)) {
    setKnown({ filters: data, deeplinkFilter });
    const linked = deeplinkFilter && data.find(({ value }) => value === deeplinkFilter);
    if (linked) setSelectedFilters([linked]);
  }

  const toggleSelectedFilter = (filter: TopicFilter) => {
    setSelectedFilters((selected) =>
      selected.some(({ value }) => value === filter.value) ? NO_TOPICS : [filter],
    );
    // The second tap of a double tap would undo it.
    noteChangeUnderFinger();
  };

  return {
    filters: known.filters,
    selectedFilters,
    areFiltersLoading: isPending,
    toggleSelectedFilter,
    /** Whether it is known with which topic the tab begins. */
    isReady: !deeplinkFilter || !isPending || known.filters.length > 0,
    /** Asks again where there was no answer. */
    retryFilters: () => {
      if (isError) refetch();
    },
  };
}

async function readFilters(fetchFilters: FetchFilters, featureName: string) {
  // What can't be read adds nothing.
  const feature = await featureControlService.getFeature(featureName).catch(() => undefined);
  const { topics, filters = NO_TOPICS } = demandContent(await fetchFilters());
  const found = (topics?.length ? topics : filters).map((filter, position) => ({
    ...filter,
    position,
  }));
  const { label = '', deeplink, image } = (feature?.properties ?? {}) as Record<string, string>;
  // Only a chip with a link has a picture.
  if (!label && !(deeplink && image)) return found;
  return [{ value: label, label, deeplink, image, position: -1 }, ...found];
}
