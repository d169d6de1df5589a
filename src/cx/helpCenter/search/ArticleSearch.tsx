import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { getArticleParams, openArticle } from '@/cx/helpCenter/openArticle';
import { HelpCenterSearchResults } from '@/cx/helpcenter-kit/HelpCenterSearchResults';
import { SearchFilterCategory } from '@/cx/helpcenter-kit/SearchFilterCategory';
import { SearchInput } from '@/cx/helpcenter-kit/SearchInput';
import { SearchKeywords } from '@/cx/helpcenter-kit/SearchKeywords';
import { SearchUnavailable } from '@/cx/helpcenter-kit/SearchUnavailable';
import { Announcement } from '@/cx/shared/Announcement';
import { DEEPLINK_HELPCENTER, SEARCH_DELAY_TIMEOUT } from '@/cx/shared/cxConstants';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { NothingFoundPicture } from '@/kits/common/pictures/NothingFoundPicture';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKLoadingIndicator } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useLatest } from '@/platform/useLatest';
import { ErrorInPlace } from '@/shared/pageState/ErrorInPlace';
import { useSearch } from '@/shared/queries/useSearch';
import { createSearchTracking, type SearchSituation } from './createSearchTracking';
import { actionFetchSearchResult, type SearchResultArticle } from './searchRequests';

interface ArticleSearchProps extends CxPageProps {
  popularKeywords: string[];
}

const MIN_KEYWORD_LENGTH = 3;

/** Stands for every category. */
const ALL = 'all';

const NO_ARTICLES: SearchResultArticle[] = [];

const filterArticles = (articles: SearchResultArticle[], category: string) => {
  const name = category.toLowerCase();
  return name === ALL
    ? articles
    : articles.filter((article) => article.category?.toLowerCase() === name);
};

export function ArticleSearch({ popularKeywords, ...page }: ArticleSearchProps) {
  const { lang, country, navigation } = page;
  const [keyword, setKeyword] = useState('');
  const [activeCategory, setActiveCategory] = useState(ALL);
  /** The popular keyword that was pressed last, until somebody types. */
  const pressedKeyword = useRef<string>(undefined);

  const isSearched = keyword.length >= MIN_KEYWORD_LENGTH;
  const { result, isSearching, error, retry } = useSearch({
    queryKey: ['helpCenter', 'search', lang, country],
    text: keyword,
    search: (text) => actionFetchSearchResult(lang, country, text),
    delay: SEARCH_DELAY_TIMEOUT,
    minLength: MIN_KEYWORD_LENGTH,
  });
  const found = result?.articles ?? NO_ARTICLES;
  const shown = filterArticles(found, activeCategory);

  const latest = useLatest<SearchSituation>({
    ...page,
    keyword,
    activeCategory,
    isSearched,
    found,
    shown,
  });
  const [tracking] = useState(() => createSearchTracking(latest));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is opened once.
  useEffect(() => tracking.reportOpened(popularKeywords), []);
  useEffect(() => {
    if (!result) return;
    const isPopularKeyword = latest.current.keyword === pressedKeyword.current;
    tracking.reportFound(result.articles ?? NO_ARTICLES, isPopularKeyword);
  }, [result, latest, tracking]);

  function changeKeyword(text: string) {
    if (!text) tracking.reportCleared();
    pressedKeyword.current = undefined;
    setKeyword(text);
    setActiveCategory(ALL);
  }

  function handlePressPopularKeyword(text: string) {
    changeKeyword(text);
    pressedKeyword.current = text;
    tracking.reportPopularKeyword(text);
  }

  function handlePressCategory(category: string) {
    tracking.reportCategory(category, filterArticles(found, category));
    setActiveCategory(category);
  }

  function handlePressArticle(article: SearchResultArticle) {
    Keyboard.dismiss();
    tracking.reportChosen(article);
    const { slug } = article;
    const params = getArticleParams(slug);
    const { product, category, subCategory, article: name } = params;
    openArticle(navigation, slug, {
      ...params,
      deepLinkURL: [DEEPLINK_HELPCENTER, product, category, subCategory, name].join('/'),
    });
  }

  const outcome =
    shown.length > 0
      ? getText('cx_helpcenter_search_result_count', { count: shown.length })
      : getText('cx_helpcenter_no_search_result_page_mobile', { keyword });

  return (
    <PageAboveKeyboard style={styles.page}>
      <Announcement text={result && outcome} />
      <SearchInput
        keyword={keyword}
        onChangeText={changeKeyword}
        imageIcon={<SearchIcon />}
        placeholder={getText('cx_helpcenter_search_input_placeholder')}
      />
      {!isSearched && (
        <SearchKeywords popularKeywordList={popularKeywords} onPress={handlePressPopularKeyword} />
      )}
      {isSearching && (
        <View style={styles.waiting}>
          <ZNKLoadingIndicator />
        </View>
      )}
      {isSearched && !isSearching && error && <ErrorInPlace error={error} retry={retry} />}
      {shown.length > 0 && (
        <>
          <SearchFilterCategory
            data={result?.categories ?? []}
            activeCategory={activeCategory}
            allCategoryText={getText('cx_helpcenter_pop_up_title')}
            onPress={handlePressCategory}
          />
          <HelpCenterSearchResults
            keyword={keyword}
            data={shown}
            titleExtractor={({ title }) => title}
            subtitleExtractor={({ breadcrumb = '' }) => breadcrumb}
            onPressResultItem={handlePressArticle}
          />
        </>
      )}
      {result && shown.length === 0 && (
        <SearchUnavailable
          imageUnavailable={<NothingFoundPicture width={160} height={160} />}
          noResultTitleText={getText('cx_helpcenter_no_search_result_page_mobile', { keyword })}
          noResultContentText={getText('cx_helpcenter_no_search_result_page_mobile_sub')}
        />
      )}
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  waiting: { alignItems: 'center', padding: appResources.spacing.xl },
});
