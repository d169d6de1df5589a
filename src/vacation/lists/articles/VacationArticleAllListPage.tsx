import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import {
  ARTICLE_ROW_HEIGHT,
  ArticleListItem,
  type ArticleListItemData,
} from '@/article-kit/ArticleListItem';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PagesEnd } from '@/vacation/shared/PagesEnd';
import { VacationErrorView } from '@/vacation/shared/VacationErrorView';
import { VacationLoading } from '@/vacation/shared/VacationLoading';
import { VacationNotice } from '@/vacation/shared/VacationNotice';
import {
  NAVIGATION_PARAM_VACATION_ARTICLE_GEO_ID,
  VACATION_PRODUCT_NAME,
} from '@/vacation/shared/vacationConstants';
import { ArticleFilterModal } from './ArticleFilterModal';
import { ArticleListBar, getArticleListBarHeight } from './ArticleListBar';
import { ArticleSortingSheet } from './ArticleSortingSheet';
import { clearFilters, hasChosenFilter } from './articleChoice';
import { useArticles } from './useArticles';

/** All articles about a place. */
function ArticleAllList({ navigation }: NavigationProps) {
  const geoId = navigation.getParam<string | null>(NAVIGATION_PARAM_VACATION_ARTICLE_GEO_ID, null);
  const articles = useArticles(geoId);
  const { choice, apply } = articles;
  const { filters, sortingFilter } = choice;

  const [sheet, setSheet] = useState<'filter' | 'sorting'>();
  /** What is chosen in the open sheet, and forgotten when it closes. */
  const [draft, setDraft] = useState(choice);
  const open = (name: typeof sheet) => {
    setDraft(choice);
    setSheet(name);
  };
  const close = () => setSheet(undefined);
  const applyDraft = () => {
    close();
    apply(draft);
  };

  const renderContent = () => {
    if (articles.isEmpty) {
      return (
        <VacationNotice
          title={getText('vacation_error_article_list_title')}
          message={getText('vacation_error_article_list_message')}
          buttonText={getText('general_button_reset_filter')}
          onPress={() => apply({ filters: clearFilters(filters), sortingFilter })}
        />
      );
    }
    if (articles.isLoading) return <VacationLoading />;
    if (articles.items.length === 0) {
      return <VacationErrorView subject="articles" error={articles.error} retry={articles.retry} />;
    }
    const canBeSorted = !ZNKUtil.isObjectEmpty(sortingFilter?.items);
    return (
      <>
        <FlatList
          {...listSettings}
          data={articles.items}
          onEndReached={articles.loadMore}
          ListFooterComponent={
            <View style={[styles.footer, { height: getFooterHeight() }]}>
              <PagesEnd {...articles} />
            </View>
          }
        />
        <ArticleListBar
          isFiltered={hasChosenFilter(filters)}
          onFilterPress={filters ? () => open('filter') : undefined}
          onSortPress={canBeSorted ? () => open('sorting') : undefined}
        />
      </>
    );
  };
  return (
    <View style={styles.page}>
      {renderContent()}
      <ArticleFilterModal
        isVisible={sheet === 'filter'}
        filters={draft.filters ?? []}
        onChange={(changed) => setDraft({ ...draft, filters: changed })}
        onApply={applyDraft}
        onClose={close}
      />
      <ArticleSortingSheet
        isVisible={sheet === 'sorting'}
        options={draft.sortingFilter?.items ?? {}}
        onChange={(changed) => setDraft({ ...draft, sortingFilter: changed })}
        onApply={applyDraft}
        onClose={close}
      />
    </View>
  );
}

/** The room below the last article, less what the bar takes of it. */
const getFooterHeight = () => (ZNKUtil.isIphoneX() ? 120 : 96) - getArticleListBarHeight();

const openArticle = ({ link }: ArticleListItemData) => {
  deepLinkOpener.openURL(link);
};

const listSettings = {
  keyExtractor: (_: ArticleListItemData, index: number) => `${index}`,
  renderItem: ({ item, index }: { item: ArticleListItemData; index: number }) => (
    <ArticleListItem
      data={item}
      rankPosition={index}
      productName={VACATION_PRODUCT_NAME}
      onPress={openArticle}
    />
  ),
  getItemLayout: (_: unknown, index: number) => ({
    length: ARTICLE_ROW_HEIGHT,
    offset: ARTICLE_ROW_HEIGHT * index,
    index,
  }),
  initialNumToRender: 5,
  removeClippedSubviews: true,
  bounces: false,
  onEndReachedThreshold: 0.2,
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  footer: { alignItems: 'center', justifyContent: 'center' },
});

ArticleAllList.navigationOptions = () => ({ title: getText('vacation_articles_all_page_title') });

export const VacationArticleAllListPage = wrapScreen(ArticleAllList);
