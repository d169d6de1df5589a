import { ContentErrorView } from '@/article-kit/ContentErrorView';
import { getText } from '@/localisation/i18nFacade';
import type { ServiceError } from '@/shared/services/ServiceError';

interface PromoDetailErrorViewProps {
  error: ServiceError;
  retry: () => void;
}

/** Fills the place of a promotion that can't be shown. */
export const PromoDetailErrorView = (props: PromoDetailErrorViewProps) => (
  <ContentErrorView
    {...props}
    title={getText('promo_detail_error_title')}
    message={getText('promo_detail_error_message')}
  />
);
