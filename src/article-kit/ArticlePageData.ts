/** A request that an article asks for: this body, posted to this address. */
export interface CustomUrlRequest {
  fullUrl: string;
  spec?: object;
}

/** Where a reader's like is read and changed. */
export interface LikeApi {
  get?: CustomUrlRequest;
  add?: CustomUrlRequest;
  remove?: CustomUrlRequest;
}

/** What the backend tells of an article beside its text. */
export interface ArticlePageData {
  articleId?: string;
  pageTitle?: string;
  subTitle?: string;
  headerType?: string;
  /** In per cent of the screen's height. */
  headerHeight?: number | string;
  /** Only the first is shown. */
  headerImage?: { url?: string; caption?: string }[];
  headerGradient?: string;
  webviewUrl?: string;
  relatedArticleApi?: CustomUrlRequest;
  /** Which buttons the bar at the bottom has. */
  actionBar?: { like?: boolean; bookmark?: boolean; share?: boolean };
  likeApi?: LikeApi;
  shareLink?: string | null;
  message?: string;
  geoId?: unknown;
  subCategories?: unknown;
  articleAttribute?: unknown;
  contentType?: unknown;
  articleType?: unknown;
  authorGroup?: unknown;
  layoutType?: unknown;
}
