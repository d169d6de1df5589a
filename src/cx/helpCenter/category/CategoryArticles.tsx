import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeadlineWithNotices } from '@/cx/contactUs/notices/HeadlineWithNotices';
import { createPageTracking } from '@/cx/helpCenter/createPageTracking';
import { getArticleParams, openArticle } from '@/cx/helpCenter/openArticle';
import { SearchLink } from '@/cx/helpCenter/SearchLink';
import { ArticleDrillDown } from '@/cx/helpcenter-kit/ArticleDrillDown';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import {
  type BreadcrumbItem,
  HelpCenterBreadcrumb,
} from '@/cx/helpcenter-kit/HelpCenterBreadcrumb';
import { searchBandStyles } from '@/cx/helpcenter-kit/SearchBar';
import {
  EVENT_SOURCE,
  PAGE_NAME,
  ROUTE_HELPCENTER_HOMEPAGE,
  ROUTE_HELPCENTER_PRODUCT,
  ROUTE_HELPCENTER_SEARCH,
} from '@/cx/shared/cxConstants';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

export interface ArticleIndex {
  title: string;
  /** What leads down to the page, below the help center's first page. */
  parents: BreadcrumbItem[];
  groups: { title?: string; articles?: ArticleDrillDownItem[] }[];
}

interface CategoryArticlesProps extends CxPageProps, ArticleIndex {
  deepLinkURL: string;
  isLoadTracked: boolean;
}

export const toProductCrumb = (text: string, params: object): BreadcrumbItem => ({
  text,
  route: { routeName: ROUTE_HELPCENTER_PRODUCT, params: { ...params } },
});

/** Lists articles below the path that leads to them. */
export function CategoryArticles(props: CategoryArticlesProps) {
  const { navigation, title, parents, groups, deepLinkURL, isLoadTracked } = props;
  const { trackActivity } = createPageTracking({ current: props }, PAGE_NAME.CATEGORY_PAGE);
  const { lightPrimary } = useTheme();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is loaded once.
  useEffect(() => {
    if (isLoadTracked) trackActivity({ eventSource: EVENT_SOURCE.LOAD_PAGE, deepLinkURL });
  }, []);

  function handlePressArticle(slug: string) {
    openArticle(navigation, slug);
    const { category, subCategory, deepLinkURL } = getArticleParams(slug);
    trackActivity({
      eventSource: [EVENT_SOURCE.CLICK_ARTICLES, category, subCategory].join('_'),
      deepLinkURL,
    });
  }

  const home = {
    text: getText('cx_helpcenter_header_title'),
    route: { routeName: ROUTE_HELPCENTER_HOMEPAGE },
  };
  return (
    <ScrollView style={{ backgroundColor: lightPrimary }} contentContainerStyle={styles.content}>
      <HeadlineWithNotices
        navigation={navigation}
        flatListBackgroundColor={searchBandStyles.band.backgroundColor}
      >
        <SearchLink onPress={() => navigation.push(ROUTE_HELPCENTER_SEARCH)} />
      </HeadlineWithNotices>
      <View style={styles.path}>
        <HelpCenterBreadcrumb
          items={[home, ...parents, { text: title }]}
          handlePress={(route) => navigation.navigate({ ...route })}
        />
      </View>
      <View style={styles.articles}>
        <ZNKText variant="title-1" accessibilityRole="header">
          {title}
        </ZNKText>
        {groups.map((group, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place on the page.
          <View key={place}>
            {group.title ? (
              <ZNKText variant="title-2" accessibilityRole="header" style={styles.groupTitle}>
                {group.title}
              </ZNKText>
            ) : null}
            {group.articles?.map((article) => (
              <ArticleDrillDown
                key={article.slug}
                cellText={article.title}
                onPress={() => handlePressArticle(article.slug)}
              />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const { spacing } = appResources;
const styles = StyleSheet.create({
  content: { paddingBottom: spacing.m },
  path: { marginVertical: spacing.s },
  articles: { paddingHorizontal: spacing.m },
  groupTitle: { marginTop: spacing.l },
});
