/*
 * Shows the places and articles found for the keyword in the route parameter `q`, or closes when
 * there is none. `FetchedPage` gets the first answer and hands it down with the texts. From then
 * on the paging hook swaps in further articles, while the places stay those of the first answer.
 * The visit is tracked when the results mount, the page view once with the first answer, and
 * presses as they happen.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { LogEventName, trackSearchPage } from '@/article-kit/explorePageTracking';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { navigationService } from '@/shared/navigation/navigationService';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionGetSearchData } from '@/user/explore/article/articleActions';
import type { SearchResult } from '@/user/explore/article/articleFeed';
import { ArticleRows } from '@/user/explore/home/components/ArticleRows';
import { FetchedPage } from '@/user/explore/home/components/FetchedPage';
import { NothingFound } from '@/user/explore/home/components/NothingFound';
import { OrvelNumberedPagination } from '@/user/explore/home/components/OrvelNumberedPagination';
import { OrvelPageContainer } from '@/user/explore/home/components/OrvelPageContainer';
import { OrvelSectionHeader } from '@/user/explore/home/components/OrvelSectionHeader';
import type { PageTexts } from '@/user/explore/home/components/PageTexts';
import type { TrackEvent } from '@/user/explore/home/components/trackEvent';
import { usePagedArticles } from '@/user/explore/home/components/usePagedArticles';
import { OrvelDestinationLayout } from './OrvelDestinationLayout';

/**
 * Sent with presses on places and on articles alike, so both are reported under the same entry
 * point.
 */
const ENTRY_POINT = 'search-page';

const track: TrackEvent = (event) => ExplorePageTracker.track(trackSearchPage(event));

function SearchResultPage({ navigation }: NavigationProps) {
  // The name has to match the parameter that the search page pushes and that a link such as
  // `/search?q=bali` carries. A missing, null or empty value all lead to `Leave`.
  const keyword = navigation.getParam<string | null>('q');
  return keyword ? <Results keyword={keyword} /> : <Leave />;
}

SearchResultPage.navigationOptions = { headerShown: false };

/** The places and articles that a keyword finds. */
export const OrvelSearchResultPage = wrapScreen(SearchResultPage);

/** Without a keyword there is nothing to show. */
function Leave() {
  // Navigation is a side effect and has no place in rendering, so the page first draws nothing and
  // then closes. As `Results` is never mounted, neither a search request nor a visit goes out.
  useEffect(() => {
    // A first screen can't go back by itself while it appears.
    navigationService.pop();
  }, []);
  return null;
}

function Results({ keyword }: { keyword: string }) {
  useEffect(() => {
    // Tied to the mount and not to the answer, so a search that fails still counts as a visit.
    track({ eventName: LogEventName.EXPLORE_VISIT, eventItem: 'EXPLORE_VISIT' });
  }, []);

  // Leaves out the page number, which makes this the request for the first page. Later ones are
  // asked for by number in `FoundArticles`.
  const search = (dispatch: AppDispatch) => dispatch(actionGetSearchData(keyword));
  return (
    <FetchedPage fetchContent={search}>
      {(answer, texts) => <FoundArticles keyword={keyword} answer={answer} {...texts} />}
    </FetchedPage>
  );
}

interface FoundArticlesProps extends PageTexts {
  keyword: string;
  /** The one to the first page, which alone counts for the places. */
  answer: SearchResult;
}

function FoundArticles({ keyword, answer, ...texts }: FoundArticlesProps) {
  const dispatch = useDispatch<AppDispatch>();
  const { articleResult, destinationResult, total } = answer;
  // The hook starts with the first answer, so page one isn't asked for again here. The callback
  // fetches one page and brings it into the same shape of articles and total.
  const { articles, pageCount, page, isFetching, open } = usePagedArticles(
    { articles: articleResult, total },
    async (place) => {
      // Any places in this answer are dropped, as the view keeps showing those of the first.
      const next = await dispatch(actionGetSearchData(keyword, place.page));
      return { articles: next.articleResult, total: next.total };
    },
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is seen once, with its first answer, and then its parts.
  useLayoutEffect(() => {
    // Takes the lists from `answer` and not the paged `articles`, so turning pages sends no
    // further page view. A parent's layout effect runs before the passive effects of its children,
    // which puts this event ahead of those that they send from `useEffect`.
    track({
      eventName: LogEventName.EXPLORE_PAGEVIEW,
      eventItem: 'EXPLORE_PAGEVIEW',
      searchKeyword: keyword,
      searchResult: JSON.stringify({ articleResult, destinationResult }),
    });
  }, []);

  // Reported before the page is fetched, so the press is on record even when the request fails.
  const turnTo = (paginationPage: number) => {
    track({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'EXPLORE_CLICK_PAGINATION',
      paginationPage,
      searchQuery: keyword,
    });
    open({ page: paginationPage });
  };
  // `useOpeningPress` lets only one of several fast taps through, so a double tap neither opens
  // the place twice nor reports it twice.
  const openDestination = useOpeningPress((url?: string) => {
    // A place without a link does nothing, not even a report.
    if (!url) return;
    track({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'CLICK_DESTINATION',
      destinationUrl: url,
      geoId: url.slice(url.lastIndexOf('/') + 1),
      entryPoint: ENTRY_POINT,
    });
    deepLinkOpener.openURL(url);
  });

  const { exploreCR } = texts;
  // A missing list counts like an empty one. Either list alone is enough for the normal page.
  if (!articles?.length && !destinationResult?.length) {
    return (
      <OrvelPageContainer {...texts} onTrack={track}>
        <NothingFound
          title={`${exploreCR['quorvanta-search-result-empty-state-title'] ?? ''} "${keyword}"`}
          message={exploreCR['quorvanta-search-result-empty-state-subtitle']}
        />
      </OrvelPageContainer>
    );
  }
  // While another page is fetched, the indicator takes the place of the article rows only, so the
  // summary and the places stay where they are. The pagination appears from two pages on.
  return (
    <OrvelPageContainer {...texts} onTrack={track}>
      <ZNKText style={styles.summary}>
        {`${exploreCR['quorvanta-search-result'] ?? ''} "`}
        <ZNKText style={typography.weightBold}>{keyword}</ZNKText>"
      </ZNKText>
      <OrvelDestinationLayout
        data={destinationResult}
        title={exploreCR['quorvanta-search-result-destination-section']}
        onPress={openDestination}
      />
      {articles && (
        <OrvelSectionHeader title={exploreCR['quorvanta-search-result-article-section-title']} />
      )}
      {isFetching ? (
        <View style={styles.loading}>
          <ZNKLoadingIndicator />
        </View>
      ) : (
        <ArticleRows
          articles={articles}
          onTrack={track}
          pressEvent={{ eventItem: 'CLICK_ARTICLE', entryPoint: ENTRY_POINT }}
        />
      )}
      {pageCount > 1 && (
        <OrvelNumberedPagination totalData={pageCount} activeIndex={page} onPress={turnTo} />
      )}
    </OrvelPageContainer>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  summary: { paddingTop: spacing.m, paddingHorizontal: spacing.m },
  loading: { alignItems: 'center', padding: spacing.xl },
});
