/*
 * Draws the search field and below it either the default state or the suggestions, depending on
 * whether the field holds text. Two requests load the default keywords and the texts; the field is
 * drawn without waiting for them, the part below is not. The typed text drives the rest: it feeds
 * the suggestion hook, picks the view and is what a submit stores, tracks and opens. Both views
 * share one tracker and one way to open results.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { LogEventName, trackSearchPage } from '@/article-kit/explorePageTracking';
import { ZNKTextInputHeader } from '@/kits/znk/overlays/ZNKTextInputHeader';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { AppDispatch } from '@/shared/store/createAppStore';
import {
  actionFetchContentResource,
  actionFetchDefaultSearch,
} from '@/user/explore/article/articleActions';
import { OrvelErrorPage } from '@/user/explore/home/components/OrvelErrorPage';
import type { TrackEvent } from '@/user/explore/home/components/trackEvent';
import { truncateText } from '@/user/explore/home/components/truncateText';
import { ROUTE_ORVEL_SEARCH_RESULT_PAGE } from '@/user/explore/root/userRouteNames';
import { OrvelSearchAutoSuggest } from './OrvelSearchAutoSuggest';
import { OrvelSearchDefaultState } from './OrvelSearchDefaultState';
import { searchHistory } from './searchHistory';
import { useSuggestions } from './useSuggestions';

const track: TrackEvent = (event) => ExplorePageTracker.track(trackSearchPage(event));

/** Where travellers type what they want to read about. */
function SearchPage({ navigation }: NavigationProps) {
  // Undefined until somebody types, which is not the same as an emptied field: `useSuggestions`
  // asks nothing for undefined but does ask for an empty text.
  const [text, setText] = useState<string>();
  const searchKeyword = text ?? '';
  const dispatch = useDispatch<AppDispatch>();
  // `Promise.all` rejects as soon as one of the two does, so neither is used without the other.
  // The answers keep the order of this list, which the destructuring further down relies on.
  const { data, error } = usePageLoad(() =>
    Promise.all([
      dispatch(actionFetchDefaultSearch()),
      dispatch(actionFetchContentResource('QuorvantaExplore')),
    ]),
  );
  // `typed` is the text that the suggestions were asked for. The field may already hold a longer
  // one when they arrive.
  const suggestions = useSuggestions(text, (typed, found) =>
    track({
      eventName: LogEventName.EXPLORE_SEARCH_KEYWORDS,
      eventItem: 'EXPLORE_TYPE_SEARCH',
      searchKeyword: typed,
      searchResult: JSON.stringify(found),
    }),
  );
  // Stays below the hooks, which have to run in the same order on every render.
  if (error) return <OrvelErrorPage />;

  // A results page that a link opened keeps its own keyword.
  const openResults = (q: string) => navigation.push(ROUTE_ORVEL_SEARCH_RESULT_PAGE, { q });
  // Works with the keyword of the render in which it was submitted, so typing during the wait
  // changes neither what is stored nor what is opened.
  const submit = async () => {
    if (!searchKeyword) return;
    await searchHistory.add(searchKeyword);
    // Storing takes time in which somebody can leave. Without this check the results would be
    // pushed on top of whatever was opened meanwhile.
    if (!navigation.isFocused()) return;
    track({
      eventName: LogEventName.EXPLORE_SEARCH_KEYWORDS,
      eventItem: 'EXPLORE_SUBMIT_SEARCH',
      searchKeyword,
    });
    openResults(searchKeyword);
  };

  // Empty values stand in until the load is done, so that the header can already be drawn.
  const [keywords = [], contentResource = {}] = data ?? [];
  const shared = { contentResource, onTrack: track, openResults };
  const placeholder = truncateText(contentResource['quorvanta-search-bar'], 36);
  // With taps `handled`, a pill reacts to the first tap while the keyboard is open. By default
  // that tap would only close the keyboard.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ZNKTextInputHeader
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          autoFocus
          clearButtonMode="while-editing"
          returnKeyType="search"
          value={searchKeyword}
          onChangeText={setText}
          onSubmitEditing={submit}
          closeText={getText('general_form_vd_select_field_secondary_button')}
          onClose={() => navigation.goBack()}
        />
      </View>
      {data && (
        <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
          {searchKeyword ? (
            <OrvelSearchAutoSuggest
              {...shared}
              searchKeyword={searchKeyword}
              suggestions={suggestions}
              defaultSearchData={keywords}
            />
          ) : (
            <OrvelSearchDefaultState {...shared} data={keywords} />
          )}
        </ScrollView>
      )}
    </View>
  );
}

// The page draws its own bar, so the navigator's header would be a second one.
SearchPage.navigationOptions = { headerShown: false };

export const OrvelSearchPage = wrapScreen(SearchPage);

const { color } = appResources;
/**
 * Without the status bar, which is added to both the height and the top padding. A status bar of
 * 24 gives a bar of 80, with the field centred in the lower 56.
 */
const BAR_HEIGHT = 56;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  bar: {
    height: ZNKUtil.getStatusBarHeight() + BAR_HEIGHT,
    justifyContent: 'center',
    paddingTop: ZNKUtil.getStatusBarHeight(),
    backgroundColor: color.brandKarvelBlue,
  },
});
