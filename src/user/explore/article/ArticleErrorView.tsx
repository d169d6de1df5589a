import { ContentErrorView } from '@/article-kit/ContentErrorView';
import { getText } from '@/localisation/i18nFacade';
import type { ServiceError } from '@/shared/services/ServiceError';

interface ArticleErrorViewProps {
  error: ServiceError;
  retry: () => void;
}

/** Fills the place of an article that can't be shown. */
export const ArticleErrorView = (props: ArticleErrorViewProps) => (
  <ContentErrorView
    {...props}
    title={getText('orvel_error_article_list_title')}
    message={getText('orvel_error_article_list_message')}
  />
);
