import type { ListedArticle } from '@/article-kit/ArticleListItem';
import { vacationRequest } from '@/vacation/shared/vacationRequest';

/** Whether each option is chosen, by the names that customers read. */
export type ArticleOptions = Record<string, boolean>;

export interface ArticleFilterSection {
  type: string;
  sectionTitle?: string;
  items: ArticleOptions;
}

/** Filter and sorting as the backend tells them, and as it wants to be told. */
export interface ArticleChoice {
  filters: ArticleFilterSection[] | null;
  sortingFilter: { items: ArticleOptions } | null;
}

interface ArticleListRequest extends ArticleChoice {
  geoId: string | null;
  /** From 0. */
  pageNo: number;
  pageSize: number;
}

export interface ArticleListResponse {
  filters?: (Omit<ArticleFilterSection, 'items'> & { items?: ArticleOptions })[];
  sortingFilter?: ArticleChoice['sortingFilter'];
  articleSection?: { items?: ListedArticle[] };
  /** Nothing, or 0, behind the last page. */
  nextPageNo?: number;
}

export const fetchArticles = vacationRequest<ArticleListRequest, ArticleListResponse>(
  '/v2/vacation/articles',
);
