import { ScrollView } from 'react-native';
import { getText } from '@/localisation/i18nFacade';
import { PromoCard, type TrackPromo } from '@/promo/shared/PromoCard';
import { constructPromoDate, formatPromoCardPrice } from '@/promo/shared/promoUtils';
import type { RecentlyViewedPromo } from '@/promo/shared/recentPromos';
import { PromoDivider } from './PromoDivider';
import { SectionTitle } from './SectionTitle';

interface PromoRecentlyViewedListProps {
  recentlyViewed: RecentlyViewedPromo[];
  onTrack: TrackPromo;
}

export const PromoRecentlyViewedList = ({
  recentlyViewed,
  onTrack,
}: PromoRecentlyViewedListProps) =>
  recentlyViewed.length > 0 && (
    <>
      <PromoDivider />
      <SectionTitle text={getText('promo_search_recently_viewed')} />
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        // Room for the shadow of the cards.
        contentContainerStyle={{ paddingBottom: 8 }}
      >
        {recentlyViewed.map(({ promoId, imageUrl, promoPeriod, minimumTransaction, urlPath }) => (
          <PromoCard
            key={promoId}
            promoId={promoId}
            imageUrl={imageUrl}
            promoPeriodLabel={constructPromoDate(promoPeriod?.startDate, promoPeriod?.endDate)}
            minimumTransactionLabel={formatPromoCardPrice(minimumTransaction)}
            urlPath={urlPath}
            width="75%"
            onTrack={onTrack}
          />
        ))}
      </ScrollView>
    </>
  );
