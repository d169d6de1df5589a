import type { ListedArticle } from '@/article-kit/ArticleListItem';
import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';

/** The answer to an article's link. */
export interface ArticleDetailResponse {
  /** "FOUND", or there is no such article. */
  status: string;
  /** "WebView" shows a page of the web, anything else the description. */
  layout?: string;
  viewDescription?: ViewDescriptionNode[];
  pageData?: ArticlePageData;
}

export interface RelatedArticleSection {
  title?: string;
  items?: ListedArticle[];
}

/** The answer to a question for the likes of an article. */
export interface LikeStatus {
  status: string;
  summary?: {
    /** Of all readers, this one included. */
    count?: number | string;
    /** Whether this reader is one of them. */
    hadReacted?: boolean;
  };
}
