import {
  type DiscoveryListResponse,
  fetchDiscoveryList,
  type TopicQuery,
} from './exploreDiscoveryApi';
import type { DiscoverySectionInfo } from './exploreItems';
import { fetchPlaceDiscoveryList } from './geoDiscoveryApi';
import { usePagedFeed } from './usePagedFeed';

const getItems = ({ trendingItems }: DiscoveryListResponse) => trendingItems;

/** Hashtags to discover, each with some of its posts. */
export const useHashtagDiscoveryFeed = () =>
  usePagedFeed<DiscoveryListResponse, DiscoverySectionInfo>({
    queryKey: ['explore-discovery'],
    fetchPage: ({ cursor }) => fetchDiscoveryList({ cursor }),
    getItems,
  });

/** The same for a place, which `query` names by `geoId` or `landmarkId`. */
export const useGeoDiscoveryFeed = (query: TopicQuery) =>
  usePagedFeed<DiscoveryListResponse, DiscoverySectionInfo>({
    queryKey: ['explore-discovery', query],
    fetchPage: ({ cursor }) => fetchPlaceDiscoveryList({ cursor, ...query }),
    getItems,
  });
