import { UserProviderModule } from '@/platform/UserProviderModule';
import type { DiscoveryListResponse, TopicQuery } from './exploreDiscoveryApi';
import { exploreRequest } from './exploreRequest';

export interface HashtagsByTopicResponse {
  hashtags?: { label: string; deeplink: string }[];
}

export interface CheapestFlightRequest {
  originCode: string;
  destinationCodeList: string[];
}

export interface CheapestFlightResponse {
  destinationList?: {
    destinationCode: string;
    destinationShortName?: string;
    cheapestPrice?: { currencyValue: { amount: string | number; currency: string } };
  }[];
}

/** The sections of a place; of a hashtag they come from another address. */
export const fetchPlaceDiscoveryList = exploreRequest<
  DiscoveryListResponse,
  Record<string, string | null | undefined>
>('/v2/explore/discovery/list-by-topic');

export const fetchHashtagByTopic = exploreRequest<HashtagsByTopicResponse, TopicQuery>(
  '/v2/explore/hashtag/by-topic',
);

const searchFlights = exploreRequest<CheapestFlightResponse>('/v2/flight/opensearch/result', {
  service: 'flight',
});

/** One way, in the traveller's own currency. */
export const getCheapestFlightPrice = (request: CheapestFlightRequest) =>
  searchFlights({ ...request, duration: 0, currency: UserProviderModule.getCurrency() });
