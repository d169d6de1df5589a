/** One post of a feed: a picture or a video, and where it leads. */
export interface ExploreFeedItem {
  id: string;
  title?: string;
  deeplink?: string;
  /** Where it was taken, in a form that only the tracking knows. */
  geo?: unknown;
  media?: { type?: 'IMAGE' | 'VIDEO' | (string & {}); url?: string; thumbnail?: string };
  /** Width to height, such as "3:4". */
  mediaRatio?: string;
  author?: { name?: string; image?: string };
  reaction?: { count?: number | string };
  /** Shown in place of the reactions. */
  metaInfo?: { iconUrl?: string; label?: string };
  /** Pinned to the upper left corner. */
  topLeftInfo?: { iconUrl?: string };
  /** Of a border that runs through these colours. */
  outline?: { colors?: string[] };
  featuredInfo?: FeaturedInfo;
  /** Milliseconds since 1970, or a date as text. */
  postedTime?: number | string;
  /** What else the tracking is to know of it. */
  metadata?: Record<string, unknown>;
  /** Given to it when it arrives, so that the same post may stand in a list twice. */
  uniqueId?: string;
  /** Of the answer that it came with. */
  recommendationId?: string | null;
}

export interface FeaturedInfo {
  icon?: { url?: string; bgColor?: string; bgAlpha?: number };
  label?: { text?: string; color?: string; bgColor?: string; bgAlpha?: number };
}

/** One topic of a feed, for those who want to see nothing else. */
export interface TopicFilter {
  value: string;
  label: string;
  image?: string;
  /** Opened by a press, which then chooses nothing. */
  deeplink?: string;
  /** Its place among the topics of the backend; -1 for one that a remote setting adds. */
  position?: number;
}

/** A page of the host's merchandising that stands above a list. */
export interface ExploreMerchandising {
  storefront?: string;
  pageName?: string;
  marginTop?: { ios?: number; android?: number };
}

/** A topic or a place, with some of its posts. Further fields travel on into the tracking. */
export interface DiscoverySectionInfo {
  /** A short label above the title. */
  type?: string;
  title?: string;
  /** The text of the button that opens the topic. */
  subtitle?: string;
  icon?: string;
  deeplink?: string;
  highlightedItems?: ExploreFeedItem[];
}

/** What the top of a hashtag's page, or a place's, tells. */
export interface HashtagHeaderInfo {
  title?: string;
  subtitle?: string;
  icon?: string;
  topicId?: string;
  /** `null`: nobody can follow it. */
  addedToInterest?: boolean | null;
  shareMessage?: string;
  /** `null`: nobody can share it. */
  shareLink?: string | null;
  merchandising?: ExploreMerchandising;
  attributes?: PlaceAttributes;
}

export interface PlaceAttributes {
  /** Such as "country". */
  type?: string;
  geoLocation?: { lat: number | string; lon: number | string };
  address?: string;
  openingHours?: OpeningPeriod[];
  flightRecommendation?: FlightRecommendation[];
  /** In front of the flights. */
  productBannerImageUrl?: string;
  productBannerDeeplink?: string;
  parentGeoName?: string;
  parentGeoId?: string;
  nearestAirportCode?: string;
}

export interface OpeningPeriod {
  /** From 0, a Sunday, to 6. */
  openDay: number;
  /** Such as "9:30". */
  openTime: string;
  closeTime: string;
}

export interface FlightRecommendation {
  origin: string;
  destination: string;
  originGeoName?: string;
  /** Milliseconds since 1970, or a date as text. */
  startDate?: number | string;
  endDate?: number | string;
}
