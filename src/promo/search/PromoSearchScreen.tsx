import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { useRootPlace } from '@/platform/OpenRoot';
import { ROUTE_PROMO_DETAIL, ROUTE_PROMO_SEARCH } from '@/promo/root/promoRouteNames';
import type { TrackPromo } from '@/promo/shared/PromoCard';
import { PromoLoadingView } from '@/promo/shared/PromoLoadingView';
import { promoListTracker } from '@/promo/shared/promoListTracker';
import { generateSearchPageURL, getCampaign } from '@/promo/shared/promoUtils';
import {
  type RecentlyViewedPromo,
  recentlyViewed,
  recentSearches,
} from '@/promo/shared/recentPromos';
import { usePromoHeaderInfo } from '@/promo/shared/usePromoHeaderInfo';
import {
  type NavigationFocusProps,
  withNavigationFocus,
} from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PromoSearchBar } from './PromoSearchBar';
import { PromoSearchResultList } from './PromoSearchResultList';
import { PromoSearchStart } from './PromoSearchStart';
import { PromoSearchSuggestions } from './PromoSearchSuggestions';
import { usePromoSearchResults } from './promoSearchQueries';
import { usesKeyboard } from './usesKeyboard';

const origin = { url: generateSearchPageURL(), ...getCampaign(undefined) };

/** Searches promotions. What was searched for is shown by a further screen of this kind. */
function SearchScreen({ navigation, isFocused }: NavigationFocusProps) {
  const searchQuery = navigation.getParam('searchQuery', '');
  const filterQuery = navigation.getParam<string[] | undefined>('filterQuery');
  const isResultsScreen = Boolean(searchQuery || filterQuery);

  const { headerInfo, isOpening } = usePromoHeaderInfo();
  const [text, setText] = useState(searchQuery);
  const [keyword, setKeyword] = useState(searchQuery);
  const [isSearching, setIsSearching] = useState(false);
  // Whoever comes by keyboard can type at once.
  const [hasKeyboard] = useState(usesKeyboard);
  const results = usePromoSearchResults({ keyword, filter: filterQuery ?? [] });
  const recent = useRecentLists(isFocused);

  if (isOpening) {
    return (
      <View style={styles.loading}>
        <PromoLoadingView />
      </View>
    );
  }

  const search = (query: string) => {
    // A second tap meets the screen that the first one has covered.
    if (!navigation.isFocused()) return;
    promoListTracker.trackClickSearchDefaultStatePage(origin);
    recentSearches.add(query);
    Keyboard.dismiss();
    if (isResultsScreen) {
      setIsSearching(false);
      setKeyword(query);
      // The same text is no other search.
      if (query === keyword && results.error) results.retry();
    } else {
      navigation.push(ROUTE_PROMO_SEARCH, { searchQuery: query });
    }
  };
  const openProduct = (values: string[]) => {
    if (navigation.isFocused()) navigation.push(ROUTE_PROMO_SEARCH, { filterQuery: values });
  };
  const openSuggestion = (link: string) => {
    if (!navigation.isFocused()) return;
    promoListTracker.trackClickSearchAutosuggestResultPage({ ...origin, destination: link });
    navigation.navigate(ROUTE_PROMO_DETAIL, { url: link });
  };
  const trackCard: TrackPromo = (url, promoId) =>
    promoListTracker.trackClickPromoBanner({
      url,
      promoId,
      ...getCampaign(navigation.getParam<string | undefined>('deepLink')),
      itemType: 'PROMO_BANNER',
      productTabLabel: 'RECENTLY_VIEWED',
      productSubTabLabel: 'ALL',
      sortBy: 'DEFAULT',
    });

  const drawContent = () => {
    if (isResultsScreen && !isSearching) {
      return <PromoSearchResultList key={keyword} pages={results} onTrack={trackCard} />;
    }
    if (isSearching && text) {
      return (
        <PromoSearchSuggestions text={text} onSearch={search} onSuggestionPress={openSuggestion} />
      );
    }
    // The lists come within moments, and would push down what is under them.
    return (
      recent && (
        <PromoSearchStart
          {...recent}
          productFilters={headerInfo?.productFilters}
          onSearch={search}
          onProductPress={openProduct}
          onTrack={trackCard}
        />
      )
    );
  };
  return (
    <View style={styles.page}>
      <PromoSearchBar
        query={text}
        autoFocus={hasKeyboard && !isResultsScreen}
        hasResults={isResultsScreen}
        onQueryChange={setText}
        onSearchingChange={setIsSearching}
      />
      <View style={styles.panel}>{drawContent()}</View>
    </View>
  );
}

interface RecentLists {
  searches: string[];
  viewed: RecentlyViewedPromo[];
}

/** What the phone has kept, read again each time when the screen comes to the front, also from another root. */
function useRecentLists(isFocused: boolean): RecentLists | undefined {
  const [lists, setLists] = useState<RecentLists>();
  const { listenForReturn } = useRootPlace();
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    const read = async () => {
      const [searches, viewed] = await Promise.all([recentSearches.read(), recentlyViewed.read()]);
      if (isCurrent) setLists({ searches, viewed });
    };
    read();
    const stopListening = listenForReturn(read);
    return () => {
      isCurrent = false;
      stopListening();
    };
  }, [isFocused, listenForReturn]);
  return lists;
}

SearchScreen.navigationOptions = { headerShown: false };

export const PromoSearchScreen = wrapScreen(withNavigationFocus(SearchScreen));

const { color } = appResources;
const RADIUS = 12;

const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: color.uiLightPrimary },
  /** Seen in the corners of the panel. */
  page: { flex: 1, backgroundColor: color.brandKarvelBlue },
  panel: {
    flex: 1,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
});
