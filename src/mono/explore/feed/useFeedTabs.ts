import { useEffect, useEffectEvent, useState } from 'react';
import { SWITCH_TAB } from '../exploreFeedConstants';
import { ExploreFeedTracker } from '../exploreFeedTracking';
import { type TabConfig, useFeatureTabs } from '../useFeatureTabs';

/** What a tab is, whichever way remote settings write it. */
export const kindOf = ({ type }: Partial<TabConfig>) => type?.toLowerCase() ?? '';

/**
 * The tabs that remote settings want, and which one is in view: at first the one that the link to the feed names.
 * A tab without a page opens a link, so `page` counts those of `pageTabs` alone.
 */
export function useFeedTabs(pageKinds: string[]) {
  const { tabs: configs, isLoading, refetch } = useFeatureTabs('explore-tab');
  const tabs = configs.filter((tab) => [...pageKinds, SWITCH_TAB].includes(kindOf(tab)));
  const pageTabs = tabs.filter((tab) => kindOf(tab) !== SWITCH_TAB);
  const entryTab = ExploreFeedTracker.getDeeplinkTabFilter().toLowerCase();

  const [page, setPage] = useState(0);
  const [opened, setOpened] = useState({ configs, entryTab: '' });
  if (configs !== opened.configs || entryTab !== opened.entryTab) {
    setOpened({ configs, entryTab });
    const entryPage = pageTabs.findIndex((tab) => kindOf(tab) === entryTab);
    if (entryPage >= 0) setPage(entryPage);
  }
  const shown = pageTabs.at(page);

  const tellOpenedTab = useEffectEvent(() => {
    if (shown) ExploreFeedTracker.setCurrentTab(shown.type);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a swipe tells nothing
  useEffect(() => tellOpenedTab(), [configs, entryTab]);

  return { tabs, pageTabs, entryTab, page, setPage, shown, isLoading, refetch };
}
