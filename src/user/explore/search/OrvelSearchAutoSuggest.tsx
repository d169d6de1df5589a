import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import type { ContentResource, SearchSuggestion } from '@/user/explore/article/articleFeed';
import type { TrackEvent } from '@/user/explore/home/components/trackEvent';
import { ROUTE_ARTICLE_DETAIL } from '@/user/explore/root/userRouteNames';
import { ArticleSuggestion } from './ArticleSuggestion';
import { ButtonPill } from './ButtonPill';
import { searchHistory } from './searchHistory';
import { searchStyles } from './searchStyles';

/** How many searches are remembered once somebody types. */
const HISTORY_LENGTH = 9;

interface OrvelSearchAutoSuggestProps {
  /** What stands in the search field. */
  searchKeyword: string;
  suggestions: SearchSuggestion[];
  /** What many search for. */
  defaultSearchData: string[];
  contentResource: ContentResource;
  onTrack: TrackEvent;
  openResults: (keyword: string) => void;
}

/** What fits the text that is being typed: earlier searches, keywords, places and articles. */
export function OrvelSearchAutoSuggest({
  searchKeyword,
  suggestions,
  defaultSearchData,
  contentResource,
  onTrack,
  openResults,
}: OrvelSearchAutoSuggestProps) {
  const navigation = useNavigationCompat();
  const [history, setHistory] = useState<string[]>([]);
  useEffect(() => {
    searchHistory.shorten(HISTORY_LENGTH).then(setHistory);
  }, []);

  const searchForText = () => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_SEARCH_SUGGESTION_DEFAULT,
      eventItem: 'CLICK_SUGGESTION_SEARCH',
      searchKeyword,
    });
    searchHistory.add(searchKeyword);
    openResults(searchKeyword);
  };
  const openKeyword = (section: string) => (keyword: string) => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_SEARCH_AUTOSUGGEST,
      eventItem: 'EXPLORE_CLICK_SEARCH_AUTOSUGGEST',
      searchKeyword: keyword,
      section,
      currentTypingSearch: searchKeyword,
    });
    openResults(keyword);
  };
  const openDestination = (keyword: string) => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_SEARCH_AUTOSUGGEST,
      eventItem: 'CLICK_DESTINATION_AUTOSUGGEST',
      searchKeyword: keyword,
      currentTypingSearch: searchKeyword,
    });
    openResults(keyword);
  };
  const openArticle = (url?: string) => {
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_SEARCH_AUTOSUGGEST,
      eventItem: 'EXPLORE_CLICK_ARTICLE_SUGGESTION',
      searchKeyword,
      articleUrl: url,
    });
    navigation.navigate(ROUTE_ARTICLE_DETAIL, { url });
  };

  const typed = searchKeyword.toLowerCase();
  const fitting = (keywords: string[]) =>
    keywords.filter((keyword) => keyword.toLowerCase().includes(typed));
  const ofType = (wanted: string) => suggestions.filter(({ type }) => type === wanted);

  const pills = [
    ...fitting(history).map((text) => (
      <ButtonPill
        key={`recent ${text}`}
        type="recent"
        text={text}
        onClick={openKeyword('recent-search')}
      />
    )),
    ...fitting(defaultSearchData).map((text) => (
      <ButtonPill
        key={`trending ${text}`}
        type="suggestion"
        text={text}
        onClick={openKeyword('trending-now')}
      />
    )),
    ...ofType('DESTINATION').map(({ label }) => (
      <ButtonPill
        key={`destination ${label}`}
        type="suggestion"
        text={label}
        onClick={openDestination}
      />
    )),
  ];
  const articles = ofType('ARTICLE').filter(({ url }) => url);
  const drawTitle = (key: string) => (
    <ZNKText variant="ui-small" accessibilityRole="header" style={searchStyles.title}>
      {contentResource[key]?.toUpperCase()}
    </ZNKText>
  );

  return (
    <>
      <ZNKTouchableWrapper onPress={searchForText}>
        <View style={styles.row}>
          <View style={styles.box}>
            <SearchIcon width={20} height={20} accentColor={color.uiBluePrimary} />
          </View>
          <ZNKText variant="ui-small" style={styles.text}>
            {`${contentResource['search-autosuggest-option'] ?? ''} "`}
            <ZNKText variant="ui-small" style={typography.weightBold}>
              {searchKeyword}
            </ZNKText>
            "
          </ZNKText>
          <ChevronRightIcon width={16} height={16} accentColor={color.uiDarkSecondary} />
        </View>
      </ZNKTouchableWrapper>
      {pills.length > 0 && (
        <>
          <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
          <View style={searchStyles.section}>
            {drawTitle('specify-search-autosuggest')}
            <View style={searchStyles.pills}>{pills}</View>
          </View>
        </>
      )}
      {articles.length > 0 && (
        <>
          <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
          <View style={searchStyles.section}>
            {drawTitle('quorvanta-search-result-article-section-title')}
            {articles.map((article) => (
              <ArticleSuggestion key={article.url} data={article} onPress={openArticle} />
            ))}
          </View>
        </>
      )}
    </>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  box: {
    padding: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightStain,
  },
  text: { flex: 1 },
});
