import type { TopicQuery } from '../exploreDiscoveryApi';
import { type HashtagContentOrder, useHashtagContentFeed } from '../useHashtagContentFeed';
import { HashtagFeedList } from './HashtagFeedList';
import { NoPostsScene } from './NoPostsScene';

interface HashtagContentTabProps {
  /** Names the hashtag or the place. */
  allQueryParams: TopicQuery | undefined;
  isLoggedIn: boolean;
}

/** A scene of a `CollapsingPage`: the posts of a hashtag or a place in one of their orders. */
function HashtagContentTab({
  order,
  allQueryParams,
  isLoggedIn,
}: HashtagContentTabProps & { order: HashtagContentOrder }) {
  const feed = useHashtagContentFeed(order, allQueryParams);
  const [firstPage] = feed.listByPage;
  if (feed.isFailedFetchFeeds && !firstPage) return <NoPostsScene onRetry={feed.retry} />;
  if (firstPage?.items.length === 0) return <NoPostsScene />;
  return <HashtagFeedList feed={feed} isLoggedIn={isLoggedIn} />;
}

export const HashtagTopContentTab = (props: HashtagContentTabProps) =>
  props.allQueryParams ? <HashtagContentTab {...props} order="top" /> : null;

export const HashtagRecentContentTab = (props: HashtagContentTabProps) => (
  <HashtagContentTab {...props} order="recent" />
);
