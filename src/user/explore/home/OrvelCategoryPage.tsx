import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { LogEventName, trackCategoryPage } from '@/article-kit/explorePageTracking';
import { ZNKLoadingIndicator } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { getCategoryData, getCategoryDetail } from '@/user/explore/article/articleActions';
import type {
  CategoryContent,
  CategoryDetail,
  CategoryMenuGroup,
} from '@/user/explore/article/articleFeed';
import { ArticleRows } from './components/ArticleRows';
import { getCategorySlug } from './components/categorySlug';
import { FetchedPage } from './components/FetchedPage';
import { NothingFound } from './components/NothingFound';
import { OrvelFilterBar } from './components/OrvelFilterBar';
import { OrvelNumberedPagination } from './components/OrvelNumberedPagination';
import { OrvelPageContainer } from './components/OrvelPageContainer';
import type { PageTexts } from './components/PageTexts';
import type { TrackEvent } from './components/trackEvent';
import { usePagedArticles } from './components/usePagedArticles';

const track: TrackEvent = (event) => ExplorePageTracker.track(trackCategoryPage(event));

/** A link gives the slug, a menu the group. Only a group of one category says which is meant. */
function readSlug(category: string | CategoryMenuGroup = ''): string {
  if (typeof category === 'string') return category;
  const { categories = [] } = category;
  return categories.length === 1 ? getCategorySlug(categories[0].url) : '';
}

function CategoryPage({ navigation }: NavigationProps) {
  const slug = readSlug(navigation.getParam('category'));
  return <Category key={slug} slug={slug} />;
}

CategoryPage.navigationOptions = { headerShown: false };

/** The articles of one category, page by page, with a filter by its subcategories. */
export const OrvelCategoryPage = wrapScreen(CategoryPage);

function Category({ slug }: { slug: string }) {
  useEffect(() => {
    track({ eventName: LogEventName.EXPLORE_VISIT, eventItem: `EXPLORE_VISIT-${slug}` });
    track({ eventName: LogEventName.EXPLORE_PAGEVIEW, eventItem: `EXPLORE_PAGEVIEW-${slug}` });
  }, [slug]);

  const fetchCategory = (dispatch: AppDispatch) =>
    Promise.all([dispatch(getCategoryData(slug)), dispatch(getCategoryDetail(slug))]);

  return (
    <FetchedPage fetchContent={fetchCategory}>
      {([firstPage, detail], texts) => (
        <CategoryArticles slug={slug} firstPage={firstPage} {...detail} {...texts} />
      )}
    </FetchedPage>
  );
}

interface CategoryArticlesProps extends CategoryDetail, PageTexts {
  slug: string;
  firstPage: CategoryContent;
}

function CategoryArticles({
  slug,
  firstPage,
  categoryName = '',
  subcategoryList,
  ...texts
}: CategoryArticlesProps) {
  const dispatch = useDispatch<AppDispatch>();
  const { articles, pageCount, page, filter, isFetching, open } = usePagedArticles(
    firstPage,
    (place) => dispatch(getCategoryData(slug, place.filter, place.page)),
  );

  const show = async (wanted: { page: number; filter: string[] }) => {
    const answer = await open(wanted);
    if (!answer) return;
    const filterText = JSON.stringify(wanted.filter);
    track({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: filterText,
      categoryName,
      filter: filterText,
      searchResult: JSON.stringify(answer.articles),
    });
  };
  const turnTo = (paginationPage: number) => {
    track({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: `EXPLORE_CLICK_PAGINATION-${categoryName}`,
      categoryName,
      paginationPage,
    });
    show({ page: paginationPage, filter });
  };

  const { exploreCR } = texts;
  return (
    <OrvelPageContainer
      {...texts}
      onTrack={track}
      category={categoryName}
      filterBar={
        <OrvelFilterBar
          data={subcategoryList}
          applied={filter}
          label={exploreCR['showing-all-button']}
          onChange={(values) => show({ page: 1, filter: values })}
          onTrack={track}
        />
      }
    >
      {isFetching ? (
        <View style={styles.loading}>
          <ZNKLoadingIndicator />
        </View>
      ) : (
        <>
          <ArticleRows
            articles={articles}
            onTrack={track}
            pressEvent={{ eventItem: 'CLICK_ARTICLE', categoryName, entryPoint: 'category-page' }}
          />
          {pageCount > 1 && (
            <OrvelNumberedPagination totalData={pageCount} activeIndex={page} onPress={turnTo} />
          )}
        </>
      )}
      {!articles?.length && (
        <NothingFound message={exploreCR['quorvanta-search-result-empty-state-subtitle']} />
      )}
    </OrvelPageContainer>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', padding: appResources.spacing.xl },
});
