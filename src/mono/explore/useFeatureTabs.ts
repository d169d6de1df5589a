import { useQuery } from '@tanstack/react-query';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { readFeatureGroup } from '@/shared/featureControl/readFeatureGroup';

/** One tab, as a remote setting describes it. */
export interface TabConfig {
  /** Its name in the tracking; of the feed also what the tab shows. */
  type: string;
  /** The key of its text. */
  label: string;
  /** Before the text. */
  image?: string;
  deeplink?: string;
}

const NO_TABS: TabConfig[] = [];

interface FeatureTabsOptions {
  /** Whether there are tabs also while the feature itself is switched off. */
  ignoresSwitch?: boolean;
}

/** The tabs of a page, which a feature lists in its `group`. There are none until they are read, or if that fails. */
export function useFeatureTabs(
  featureName: string,
  { ignoresSwitch = false }: FeatureTabsOptions = {},
) {
  const {
    data = NO_TABS,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['explore-tabs', featureName],
    queryFn: async () => {
      const feature = await featureControlService.getFeature(featureName);
      if (!feature?.enabled && !ignoresSwitch) return NO_TABS;
      return readFeatureGroup<TabConfig>(feature?.properties?.group);
    },
    retry: false,
  });
  return { tabs: data, isLoading: isFetching, refetch };
}
