import { ScrollView, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TrackPromo } from '@/promo/shared/PromoCard';
import type { RecentlyViewedPromo } from '@/promo/shared/recentPromos';
import type { PromoProductFilter } from '@/promo/shared/usePromoHeaderInfo';
import { PromoDivider } from './PromoDivider';
import { PromoProductFilterGrid } from './PromoProductFilterGrid';
import { PromoRecentlyViewedList } from './PromoRecentlyViewedList';
import { PromoRecentSearchList } from './PromoRecentSearchList';

interface PromoSearchStartProps {
  searches: string[];
  viewed: RecentlyViewedPromo[];
  productFilters?: PromoProductFilter[];
  onSearch: (text: string) => void;
  onProductPress: (values: string[]) => void;
  onTrack: TrackPromo;
}

/** What a search can begin with when nothing is typed. */
export const PromoSearchStart = ({
  searches,
  viewed,
  productFilters = [],
  onSearch,
  onProductPress,
  onTrack,
}: PromoSearchStartProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
    {searches.length > 0 && (
      <>
        <PromoRecentSearchList items={searches} onSearchPillPress={onSearch} />
        <PromoDivider />
      </>
    )}
    <PromoProductFilterGrid items={productFilters} onProductPress={onProductPress} />
    <PromoRecentlyViewedList recentlyViewed={viewed} onTrack={onTrack} />
  </ScrollView>
);

const styles = StyleSheet.create({ content: { paddingVertical: appResources.spacing.m } });
