/*
 * Answers the discovery sections of one place in a single page, so the next cursor is null.
 */
import { sample } from '@host/sample';
import type { DiscoveryListResponse } from '@/mono/explore/exploreDiscoveryApi';
import { findTopic, listSections, type TopicRequest } from '../../../exploreTopics';

interface PlaceDiscoveryList {
  data: TopicRequest;
  answer: DiscoveryListResponse;
}

export default sample<PlaceDiscoveryList>(({ data }) => {
  const place = findTopic(data);
  // An unknown place gives undefined and not an empty list, because the missing value itself is
  // passed on.
  return place && { trendingItems: listSections(place.belongs), nextCursor: null };
});
