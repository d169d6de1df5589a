import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { useExploreFeed } from '../useExploreFeed';
import { ExploreFeedListLoadingView } from './ExploreFeedListLoadingView';
import { ExploreLoginPrompt } from './ExploreLoginPrompt';
import { HashtagErrorView } from './HashtagErrorView';
import { MasonryFooter } from './MasonryFooter';

interface FeedListEndProps {
  feed: ReturnType<typeof useExploreFeed>;
  isLoggedIn: boolean;
  /** Whether these are the posts of those whom the traveller follows. */
  isFollowing: boolean;
  /** Called when somebody goes to log in. */
  onLogin: () => void;
}

/** What stands below the posts of a tab, or in place of them. */
export function FeedListEnd({ feed, isLoggedIn, isFollowing, onLogin }: FeedListEndProps) {
  const { cursor, isLoading, isInitialLoading, isFailedFetchFeeds } = feed;
  const hasPosts = feed.feedItemsPage.length > 0;
  const isAtRest = hasPosts && !isLoading && !isInitialLoading;
  return (
    <>
      {isFollowing && isLoggedIn && isAtRest && cursor && (
        <ZNKText
          variant="ui-small"
          ink="white"
          smartKey="explore_feed_end_of_page_text"
          style={styles.end}
        />
      )}
      <MasonryFooter
        isLoading={isLoading && hasPosts}
        onRetry={hasPosts && isFailedFetchFeeds ? feed.retry : undefined}
      >
        {isInitialLoading && (
          <View style={styles.inPlace}>
            <ExploreFeedListLoadingView />
          </View>
        )}
        {isFailedFetchFeeds && !hasPosts && !isInitialLoading && (
          <View style={styles.inPlace}>
            <HashtagErrorView onPress={feed.refetch} />
          </View>
        )}
        {isFollowing && isAtRest && (
          <ExploreLoginPrompt isLoggedIn={isLoggedIn} onPressButton={onLogin} />
        )}
      </MasonryFooter>
    </>
  );
}

const styles = StyleSheet.create({
  /** The button for new posts lies over the corner beside it. */
  end: { marginTop: appResources.spacing.l, marginHorizontal: 96, textAlign: 'center' },
  inPlace: { marginTop: '50%' },
});
