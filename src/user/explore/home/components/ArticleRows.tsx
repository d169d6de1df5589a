import { Fragment } from 'react';
import type { ArticleEvent } from '@/article-kit/ArticleTracker';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { ZNKLineDivider } from '@/kits/znk';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import type { OrvelArticleSummary } from '@/user/explore/article/articleFeed';
import { ROUTE_ARTICLE_DETAIL } from '@/user/explore/root/userRouteNames';
import { shareContent } from '@/view-description/components/shareContent';
import { OrvelArticleLayout } from './OrvelArticleLayout';
import type { TrackEvent } from './trackEvent';

interface ArticleRowsProps {
  articles?: OrvelArticleSummary[];
  /** Without it nothing is reported. */
  onTrack?: TrackEvent;
  /** What the page tells of a press on an article, beside the article. */
  pressEvent?: Omit<ArticleEvent, 'eventName'>;
}

/** Articles below one another, each of which can be opened and shared. */
export function ArticleRows({ articles = [], onTrack, pressEvent }: ArticleRowsProps) {
  const navigation = useNavigationCompat();

  const open = ({ url, title }: OrvelArticleSummary) => {
    onTrack?.({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      articleUrl: url,
      articleTitle: title,
      ...pressEvent,
    });
    navigation.navigate(ROUTE_ARTICLE_DETAIL, { url });
  };
  const share = useOpeningPress(({ shareDescription }: OrvelArticleSummary) => {
    onTrack?.({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'SHARE_ARTICLE',
      shareDescription,
    });
    shareContent({ message: shareDescription ?? '' });
  });

  // What has no link can't be read.
  const readable = articles.filter(({ url }) => url);
  return readable.map((article) => (
    <Fragment key={article.url}>
      <OrvelArticleLayout data={article} onPress={open} onShare={share} />
      <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
    </Fragment>
  ));
}
