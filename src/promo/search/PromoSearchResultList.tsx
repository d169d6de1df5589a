import { StyleSheet } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { TrackPromo } from '@/promo/shared/PromoCard';
import { PromoFailure } from '@/promo/shared/PromoFailure';
import { PromoList } from '@/promo/shared/PromoList';
import { PromoLoadingView } from '@/promo/shared/PromoLoadingView';
import type { PromoPages } from '@/promo/shared/usePromoPages';

interface PromoSearchResultListProps {
  pages: PromoPages;
  onTrack: TrackPromo;
}

/** How many promotions were found, and their cards. */
export function PromoSearchResultList({ pages, onTrack }: PromoSearchResultListProps) {
  if (pages.isLoading) return <PromoLoadingView text={getText('promo_search_loading_text')} />;
  if (pages.error && pages.pages.length === 0) return <PromoFailure onRetry={pages.retry} />;
  const count = pages.pages[0]?.totalItem ?? 0;
  return (
    <PromoList
      pages={pages}
      header={
        <ZNKText variant="ui-small" ink="secondary" style={styles.count}>
          {getText('promo_search_result_count', { count })}
        </ZNKText>
      }
      onTrack={onTrack}
    />
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  count: { marginHorizontal: spacing.m, marginTop: spacing.m },
});
