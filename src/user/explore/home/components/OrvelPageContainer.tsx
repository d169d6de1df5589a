import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { ROUTE_ORVEL_SEARCH_PAGE } from '@/user/explore/root/userRouteNames';
import { OrvelNavigationBar } from './OrvelNavigationBar';
import { OrvelSearchBar } from './OrvelSearchBar';
import { OrvelSubscriptionBox } from './OrvelSubscriptionBox';
import type { PageTexts } from './PageTexts';
import type { TrackEvent } from './trackEvent';
import { truncateText } from './truncateText';
import { useScrollReports } from './useScrollReports';

interface OrvelPageContainerProps extends PageTexts {
  /** Reports the events of the frame as those of its page. */
  onTrack: TrackEvent;
  /** Stands in a band of its own below the bar. Without it there is no band. */
  category?: string;
  /** Stays above what is scrolled. */
  filterBar?: ReactNode;
  /** Whether it counts when a reader comes to the latest articles. */
  trackLatestArticle?: boolean;
  children: ReactNode;
}

/** The frame of the pages on which articles are found: a bar, the way to the search, and the newsletter at the end. */
export function OrvelPageContainer({
  exploreCR,
  newsletterCr,
  onTrack,
  category,
  filterBar,
  trackLatestArticle = false,
  children,
}: OrvelPageContainerProps) {
  const navigation = useNavigationCompat();
  const scroller = useRef<ScrollView>(null);
  const { measureHeader, handleScroll } = useScrollReports(onTrack, trackLatestArticle);

  const reportSearchBar = useEffectEvent(() =>
    onTrack({
      eventName: LogEventName.EXPLORE_SEEN_CONTENT,
      eventItem: 'EXPLORE_SEEN_SEARCH_BAR',
    }),
  );
  useEffect(() => reportSearchBar(), []);

  const openSearch = () => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_SEARCH_BAR,
      eventItem: 'EXPLORE_CLICK_SEARCH_BAR',
    });
    navigation.navigate(ROUTE_ORVEL_SEARCH_PAGE);
  };

  return (
    <View style={styles.page}>
      <View onLayout={measureHeader}>
        <OrvelNavigationBar />
        {category !== undefined && (
          <View style={styles.category}>
            <ZNKText
              ink="white"
              accessibilityRole="header"
              numberOfLines={1}
              style={styles.categoryName}
            >
              {category}
            </ZNKText>
          </View>
        )}
        <OrvelSearchBar
          placeholder={truncateText(exploreCR['quorvanta-search-bar'], 36)}
          onFocus={openSearch}
        />
      </View>
      {filterBar}
      <PageAboveKeyboard style={styles.page}>
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={handleScroll}
          contentContainerStyle={styles.content}
        >
          <View style={styles.children}>{children}</View>
          <OrvelSubscriptionBox
            crNewsletter={newsletterCr}
            onTrack={onTrack}
            onAnswerShown={() => scroller.current?.scrollToEnd()}
          />
        </ScrollView>
      </PageAboveKeyboard>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  category: {
    height: 45,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: color.brandKarvelBlue,
  },
  categoryName: { ...typography.weightBold, textAlign: 'center', textTransform: 'capitalize' },
  content: { flexGrow: 1 },
  children: { flexGrow: 1 },
});
