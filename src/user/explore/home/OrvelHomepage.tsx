import { useEffect } from 'react';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { LogEventName, trackHomepage } from '@/article-kit/explorePageTracking';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { AppDispatch } from '@/shared/store/createAppStore';
import {
  actionFetchArticleData,
  actionFetchCategoriesData,
} from '@/user/explore/article/articleActions';
import type { CategoryMenuGroup } from '@/user/explore/article/articleFeed';
import {
  ROUTE_ARTICLE_DETAIL,
  ROUTE_ORVEL_CATEGORY_PAGE,
  ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE,
} from '@/user/explore/root/userRouteNames';
import { ArticleRows } from './components/ArticleRows';
import { FetchedPage } from './components/FetchedPage';
import { OrvelPageContainer } from './components/OrvelPageContainer';
import { OrvelSectionHeader } from './components/OrvelSectionHeader';
import type { TrackEvent } from './components/trackEvent';
import { FeaturedVideoCarousel } from './FeaturedVideoCarousel';
import { OrvelListCategoryButtonGroup } from './OrvelListCategoryButtonGroup';
import { OrvelMainBanner } from './OrvelMainBanner';

const track: TrackEvent = (event) => ExplorePageTracker.track(trackHomepage(event));

const fetchHomepage = (dispatch: AppDispatch) =>
  Promise.all([dispatch(actionFetchArticleData()), dispatch(actionFetchCategoriesData())]);

/** What is reported of each visit, whatever the page turns out to hold. */
const visitEvents = [
  [LogEventName.EXPLORE_VISIT, 'EXPLORE_VISIT'],
  [LogEventName.EXPLORE_PAGEVIEW, 'EXPLORE_PAGEVIEW'],
  [LogEventName.EXPLORE_SEEN_CONTENT, 'EXPLORE_BANNER'],
  [LogEventName.EXPLORE_SEEN_CONTENT, 'FEATURED_VIDEO'],
];

/** Where travellers find articles: highlights, categories, films and what is new. */
function Homepage({ navigation }: NavigationProps) {
  useEffect(() => {
    for (const [eventName, eventItem] of visitEvents) track({ eventName, eventItem });
  }, []);

  const openHighlight = (url: string) => {
    track({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'CLICK_HIGHLIGHTED_ARTICLE',
      articleUrl: url,
      entryPoint: ENTRY_POINT,
    });
    navigation.navigate(ROUTE_ARTICLE_DETAIL, { url });
  };

  const openGroup = (group: CategoryMenuGroup) => {
    const titles = group.categories?.map(({ title = '' }) => title) ?? [];
    if (titles.length === 0) return;
    const isSingle = titles.length === 1;
    const categoryName = titles[0].toLowerCase();
    track({
      eventName: LogEventName.EXPLORE_CLICK_CATEGORY,
      entryPoint: ENTRY_POINT,
      ...(isSingle
        ? { eventItem: `EXPLORE_CLICK_CATEGORY-${categoryName}`, categoryName }
        : {
            eventItem: 'EXPLORE_CLICK_CATEGORY_MULTIPLE',
            categoryList: JSON.stringify(titles.slice(0, 2)),
          }),
    });
    navigation.navigate(isSingle ? ROUTE_ORVEL_CATEGORY_PAGE : ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE, {
      category: group,
    });
  };

  return (
    <FetchedPage fetchContent={fetchHomepage}>
      {([feed, menu], texts) => {
        const { highlightedArticle = [], recentArticleSection = [], recentVideos } = feed;
        const { exploreCR } = texts;
        return (
          <OrvelPageContainer {...texts} onTrack={track} trackLatestArticle>
            <OrvelMainBanner
              data={
                highlightedArticle.length ? highlightedArticle : recentArticleSection.slice(0, 1)
              }
              onPress={openHighlight}
              onTrack={track}
            />
            <OrvelListCategoryButtonGroup data={menu.listMenu} onPress={openGroup} />
            <FeaturedVideoCarousel
              data={recentVideos}
              title={exploreCR['homepage-featured-videos-section']}
              onTrack={track}
            />
            <OrvelSectionHeader
              title={exploreCR['homepage-latest-article']}
              subtitle={exploreCR['homepage-latest-article-subtitle']}
            />
            <ArticleRows
              articles={recentArticleSection}
              onTrack={track}
              pressEvent={{ eventItem: 'LATEST_ARTICLE_CLICK', entryPoint: ENTRY_POINT }}
            />
            <MerchandisingFeed
              storefront="Content"
              pageName={`${UserProviderModule.getCountry()}-content-explore-homepage-LandingPage`}
            />
          </OrvelPageContainer>
        );
      }}
    </FetchedPage>
  );
}

const ENTRY_POINT = 'homepage';

Homepage.navigationOptions = { headerShown: false };

export const OrvelHomepage = wrapScreen(Homepage);
