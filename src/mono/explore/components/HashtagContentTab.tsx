import { getText } from '@/localisation/i18nFacade';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { type HashtagContentOrder, useHashtagContentFeed } from '../useHashtagContentFeed';
import { CollapsingSceneView } from './CollapsingSceneView';
import { ExploreEmptyState } from './ExploreEmptyState';
import { HashtagErrorView } from './HashtagErrorView';
import { HashtagFeedList } from './HashtagFeedList';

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
  if (feed.isFailedFetchFeeds && !firstPage) {
    return (
      <CollapsingSceneView>
        <HashtagErrorView onPress={feed.retry} />
      </CollapsingSceneView>
    );
  }
  if (firstPage?.items.length === 0) {
    return (
      <CollapsingSceneView>
        <ExploreEmptyState
          title={getText('hashtag_landing_page_no_post_title')}
          subtitle={getText('hashtag_landing_page_no_post_subtitle')}
        />
      </CollapsingSceneView>
    );
  }
  return <HashtagFeedList feed={feed} isLoggedIn={isLoggedIn} />;
}

export const HashtagTopContentTab = (props: HashtagContentTabProps) =>
  props.allQueryParams ? <HashtagContentTab {...props} order="top" /> : null;

export const HashtagRecentContentTab = (props: HashtagContentTabProps) => (
  <HashtagContentTab {...props} order="recent" />
);
