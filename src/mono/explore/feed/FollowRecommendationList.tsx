import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { containedRow } from '@/kits/common/scroll/containedRow';
import { ThemeDark, ThemeProvider, ZNKCollapsible } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ExploreHint } from '../components/ExploreHint';
import type { FollowRecommendationProps } from '../components/FeedListTop';
import { useFeatureHint } from '../components/useFeatureHint';
import { EXPLORE_COACHMARK_FOLLOWING_TAB } from '../exploreFeedConstants';
import { RecommendedUserCard } from './RecommendedUserCard';
import { RecommendedUserGridCard } from './RecommendedUserGridCard';
import { useForgottenFollows } from './useFollowUser';

/** People to follow: a row that can be folded, or two columns that fill the page. */
export function FollowRecommendationList({
  followingRecommendation: { title, subtitle, expand, recommendedUsers = [] },
  followingCount,
  type = 'horizontal',
  ...card
}: FollowRecommendationProps) {
  const { width } = useWindowDimensions();
  useForgottenFollows(card.isLoggedIn);
  const coachmark = useFeatureHint('explore-feed-coachmark-follow', !(followingCount > 0));

  if (type === 'vertical') {
    return (
      <View style={styles.grid}>
        {recommendedUsers.map((user, index) => {
          const gridCard = <RecommendedUserGridCard {...user} {...card} />;
          return (
            <View key={user.username} style={{ width: (width - 3 * spacing.s) / 2 }}>
              {index > 0 ? (
                gridCard
              ) : (
                <ExploreHint
                  coachmarkRef={coachmark}
                  coachmarkKey={EXPLORE_COACHMARK_FOLLOWING_TAB}
                  contentContainerStyle={styles.filling}
                  messageKey="explore_feed_coachmark_follow"
                >
                  {gridCard}
                </ExploreHint>
              )}
            </View>
          );
        })}
      </View>
    );
  }
  if (recommendedUsers.length === 0) return null;
  return (
    <ThemeProvider value={ThemeDark}>
      <ZNKCollapsible headerText={title} headerSubtitle={subtitle} isCollapsed={expand}>
        <ScrollView
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          style={containedRow}
          contentContainerStyle={styles.row}
        >
          {recommendedUsers.map((user) => (
            <RecommendedUserCard key={user.username} {...user} {...card} />
          ))}
        </ScrollView>
      </ZNKCollapsible>
    </ThemeProvider>
  );
}

const { spacing } = appResources;
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.s,
    marginTop: spacing.m,
    marginLeft: spacing.s,
    marginBottom: spacing.s,
  },
  filling: { flexGrow: 1 },
  row: { paddingHorizontal: spacing.m, gap: 16 },
});
