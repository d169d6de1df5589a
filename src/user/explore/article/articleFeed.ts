/** One article as the feeds, the categories and the search tell of it. */
export interface OrvelArticleSummary {
  /** The link that opens it. */
  url: string;
  title?: string;
  image?: string;
  authorName?: string;
  authorPicture?: string;
  publishedDate?: string | number;
  isBookmarked?: boolean;
  /** What the share sheet hands on. */
  shareDescription?: string;
}

export interface FeaturedVideo {
  videoId: string;
  thumbnailsUrl?: string;
  title?: string;
  channelTitle?: string;
  publishedAt?: string | number;
}

export interface HomepageArticleFeed {
  highlightedArticle?: OrvelArticleSummary[];
  recentArticleSection?: OrvelArticleSummary[];
  recentVideos?: FeaturedVideo[];
}

export interface CategoryRecord {
  title?: string;
  description?: string;
  /** Its third part between slashes is the category's slug. */
  url?: string;
  articles?: OrvelArticleSummary[];
}

export interface CategoryMenuGroup {
  groupTitle?: string;
  categories?: CategoryRecord[];
}

export interface CategoryMenu {
  listMenu?: CategoryMenuGroup[];
}

export interface CategoryContent {
  articles?: OrvelArticleSummary[];
  /** How many there are on all pages. */
  total?: number;
}

export interface FilterOption {
  label: string;
  value: string;
}

export interface CategoryDetail {
  categoryName?: string;
  subcategoryList?: FilterOption[];
}

export interface DestinationRecord {
  url?: string;
  image?: string;
}

export interface SearchResult {
  articleResult?: OrvelArticleSummary[];
  destinationResult?: DestinationRecord[];
  /** How many articles there are on all pages. */
  total?: number;
}

export interface SearchSuggestion {
  /** "ARTICLE" or "DESTINATION"; others are left out. */
  type: string;
  label: string;
  url?: string;
  extras?: { image?: string; authorName?: string; publishedDate?: string | number };
}

/** "INVITATION_SENT" and "ALREADY_SUBSCRIBED" are good news, everything else is a failure. */
export interface NewsletterSubscribeResult {
  status: string;
}

/** The texts of a page, by their keys. */
export type ContentResource = Record<string, string | undefined>;
