import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import { PromoErrorPage } from '@/promo/shared/PromoErrorPage';
import { PromoFailure } from '@/promo/shared/PromoFailure';
import { PromoLoadingView } from '@/promo/shared/PromoLoadingView';
import { promoListTracker } from '@/promo/shared/promoListTracker';
import { getCampaign } from '@/promo/shared/promoUtils';
import {
  type PromoCategory,
  type PromoHeaderInfo,
  usePromoHeaderInfo,
} from '@/promo/shared/usePromoHeaderInfo';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PromoBannerCarousel } from './PromoBannerCarousel';
import { PromoCategoryChips } from './PromoCategoryChips';
import { PromoLandingHeader } from './PromoLandingHeader';
import { StickyBar } from './StickyBar';

/** How far the page is scrolled when the categories come along. */
const STICKY_OFFSET = 250;

/** Where looking for promotions begins. */
function LandingScreen({ navigation }: NavigationProps) {
  const { headerInfo, isLoading, isSettled, retry } = usePromoHeaderInfo();
  const origin = {
    url: 'quorvanta://promotion',
    ...getCampaign(navigation.getParam<string | undefined>('deepLink')),
  };

  const reportVisit = useEffectEvent(() => promoListTracker.trackVisit(origin));
  useEffect(() => reportVisit(), []);
  const reportLoad = useEffectEvent(() => promoListTracker.trackLoad(origin));
  const [hasLoaded, setHasLoaded] = useState(isSettled);
  if (isSettled && !hasLoaded) setHasLoaded(true);
  useEffect(() => {
    if (hasLoaded) reportLoad();
  }, [hasLoaded]);

  if (isLoading) {
    return (
      <View style={styles.page}>
        <PromoLoadingView />
      </View>
    );
  }
  if (!headerInfo) return <PromoErrorPage onRetry={retry} />;
  return (
    <LandingContent
      {...headerInfo}
      onCategoryPress={(id) => promoListTracker.trackClickTab({ ...origin, productTabLabel: id })}
    />
  );
}

interface LandingContentProps extends PromoHeaderInfo {
  onCategoryPress: (id: string) => void;
}

function LandingContent({ banners = [], categories = [], onCategoryPress }: LandingContentProps) {
  const [chosenId, setChosenId] = useState<string>();
  const [isScrolled, setIsScrolled] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  const chipsTop = useRef(0);
  // A later answer may lack the category that was chosen from an earlier one.
  const category = categories.find(({ id }) => id === chosenId) ?? categories[0];

  const chips = (
    <PromoCategoryChips
      category={categories}
      selectedCategory={category?.id}
      onCategoryPress={(id) => {
        setChosenId(id);
        onCategoryPress(id);
        // What comes now is read from its beginning.
        if (isScrolled) scrollView.current?.scrollTo({ y: chipsTop.current, animated: false });
      }}
    />
  );
  return (
    <View testID="promo-lp-content" style={styles.page}>
      <PromoLandingHeader />
      <View style={styles.page}>
        <ScrollView
          ref={scrollView}
          testID="promo-lp-content"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
            // A browser tells late of a scroll's end, and measures nothing when another page covers this one by then.
            if (layoutMeasurement?.height !== 0) setIsScrolled(contentOffset.y > STICKY_OFFSET);
          }}
        >
          {banners.length > 0 && <PromoBannerCarousel banners={banners} />}
          <View
            onLayout={({ nativeEvent }) => {
              chipsTop.current = nativeEvent.layout.y;
            }}
          >
            {chips}
          </View>
          {category && <CategoryFeed key={category.id} {...category} />}
        </ScrollView>
        {categories.length > 1 && <StickyBar isWanted={isScrolled}>{chips}</StickyBar>}
      </View>
    </View>
  );
}

/** The offers of a category. When there are none to show since the request has failed, it can be repeated. */
function CategoryFeed({ merchandisingSpec }: PromoCategory) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <PromoFailure onRetry={() => setHasFailed(false)} />;
  const isEmptyAtFirst = !merchandisingSpec?.initialProps?.initialSections?.length;
  return (
    <MerchandisingFeed
      {...merchandisingSpec}
      onMerchandisingError={() => setHasFailed(isEmptyAtFirst)}
    />
  );
}

LandingScreen.navigationOptions = { headerShown: false };

export const PromoLandingScreen = wrapScreen(withNavigation(LandingScreen));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
});
