import { StyleSheet, View } from 'react-native';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { trackCategoryPage } from '@/article-kit/explorePageTracking';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { CategoryMenuGroup, CategoryRecord } from '@/user/explore/article/articleFeed';
import { ROUTE_ORVEL_CATEGORY_PAGE } from '@/user/explore/root/userRouteNames';
import { ArticleRows } from './components/ArticleRows';
import { FetchedPage } from './components/FetchedPage';
import { OrvelPageContainer } from './components/OrvelPageContainer';
import type { TrackEvent } from './components/trackEvent';

const track: TrackEvent = (event) => ExplorePageTracker.track(trackCategoryPage(event));

/** The articles come with the group. */
const fetchNothing = async () => {};

/** A few articles of each category in a group. */
function MultipleCategoryPage({ navigation }: NavigationProps) {
  const { groupTitle = '', categories = [] } = navigation.getParam<CategoryMenuGroup>(
    'category',
    {},
  );
  const openCategory = (category: CategoryRecord) =>
    navigation.navigate(ROUTE_ORVEL_CATEGORY_PAGE, { category: { categories: [category] } });

  return (
    <FetchedPage fetchContent={fetchNothing}>
      {(_, texts) => (
        <OrvelPageContainer {...texts} onTrack={track} category={groupTitle}>
          {categories.map((category) => (
            <OrvelSubCategorySection
              key={category.url ?? category.title}
              value={category}
              handleOnPressSubCategory={openCategory}
            />
          ))}
        </OrvelPageContainer>
      )}
    </FetchedPage>
  );
}

MultipleCategoryPage.navigationOptions = { headerShown: false };

export const OrvelMultipleCategoryPage = wrapScreen(MultipleCategoryPage);

interface OrvelSubCategorySectionProps {
  value: CategoryRecord;
  handleOnPressSubCategory: (category: CategoryRecord) => void;
}

/** A category that has no articles is left out; one that doesn't say can still be opened. */
function OrvelSubCategorySection({
  value,
  handleOnPressSubCategory,
}: OrvelSubCategorySectionProps) {
  const { title, description, articles } = value;
  if (articles?.length === 0) return null;
  return (
    <>
      <ZNKTouchableWrapper onPress={() => handleOnPressSubCategory(value)}>
        <View style={styles.header}>
          <View style={styles.texts}>
            <ZNKText variant="title-1">{title}</ZNKText>
            <ZNKText variant="ui-small" ink="secondary">
              {description}
            </ZNKText>
          </View>
          <ChevronRightIcon accentColor={appResources.color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
      <ArticleRows articles={articles} />
    </>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingTop: spacing.l,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.m,
  },
  texts: { flex: 1, gap: spacing.xxs },
});
