import type { CompatNavigation } from '@/shared/navigation/types';
import type { createExploreTracker } from './createExploreTracker';
import type { TopicQuery } from './exploreDiscoveryApi';
import { readVisitSource } from './readVisitSource';

const NO_QUERY: TopicQuery = {};

/** The query of the link that opened a screen, the same record each time. */
export const getLinkQuery = (navigation: CompatNavigation): TopicQuery =>
  navigation.getParam<TopicQuery | undefined>('queryString') ?? NO_QUERY;

/** What a page reports from now on belongs to a new visit, which came from where its link tells. */
export function beginVisit(
  tracker: ReturnType<typeof createExploreTracker>,
  navigation: CompatNavigation,
): void {
  tracker.generateVisitId();
  tracker.setTrackingData({
    ...readVisitSource(getLinkQuery(navigation)),
    url: navigation.getParam('url'),
  });
}
