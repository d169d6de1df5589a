/*
 * Shows earlier searches and suggested keywords as pills while the search field is empty. The
 * history is read from storage after the first render and nothing is drawn until it arrives; from
 * then on it lives in local state, which a press on "Clear" replaces. Both lists are drawn by the
 * same function, so a press on either is tracked and then handed to `openResults`, and only the
 * search type tells them apart.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ContentResource } from '@/user/explore/article/articleFeed';
import type { TrackEvent } from '@/user/explore/home/components/trackEvent';
import { ButtonPill } from './ButtonPill';
import { searchHistory } from './searchHistory';
import { searchStyles } from './searchStyles';

interface OrvelSearchDefaultStateProps {
  contentResource: ContentResource;
  /** What many search for. */
  data: string[];
  onTrack: TrackEvent;
  openResults: (keyword: string) => void;
}

/** What somebody can search for again, or as others do, while nothing is typed. */
export function OrvelSearchDefaultState({
  contentResource,
  data,
  onTrack,
  openResults,
}: OrvelSearchDefaultStateProps) {
  // Undefined means that the read is still pending and hides the whole view. An empty array is a
  // finished read without entries, which still shows the title with a count of 0.
  const [history, setHistory] = useState<string[]>();
  const [isShown, setIsShown] = useState(true);
  const turn = useChevronTurn(isShown);
  useEffect(() => {
    // Runs once per mount. The page takes this view away as soon as there is text, so emptying the
    // field mounts it again and picks up a search that was added in between.
    searchHistory.read().then(setHistory);
  }, []);
  // What follows the history would move.
  if (!history) return null;

  // A key that the texts lack gives an empty title, as `toUpperCase` would throw on undefined.
  const titleOf = (section: 1 | 2) =>
    (contentResource[`quorvanta-search-bar-default-state-${section}`] ?? '').toUpperCase();
  const clear = () => {
    // Goes out before the clearing, as the event carries the entries that are about to disappear.
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'EXPLORE_CLEAR_HISTORY',
      historyList: JSON.stringify(history),
    });
    // The state takes what the store resolves to, so the count and the "Clear" button follow the
    // store and not an assumption made here.
    searchHistory.clear().then(setHistory);
  };
  // The keyword is also the React key, so a list must not hold the same one twice. The two lists
  // have parents of their own and may share a keyword.
  const drawPills = (keywords: string[], searchType: string) => (
    <View style={searchStyles.pills}>
      {keywords.map((keyword) => (
        <ButtonPill
          key={keyword}
          text={keyword}
          onClick={(searchKeyword) => {
            // An empty keyword is neither tracked nor opened.
            if (!searchKeyword) return;
            onTrack({
              eventName: LogEventName.EXPLORE_CLICK_SEARCH_SUGGESTION_DEFAULT,
              eventItem: 'CLICK_SEARCH_RECOMMENDATION',
              searchKeyword,
              searchType,
            });
            openResults(searchKeyword);
          }}
        />
      ))}
    </View>
  );

  // The count stays in the title when the pills are folded away, so 12 entries read as "(12)"
  // either way.
  return (
    <>
      <View style={searchStyles.section}>
        <View style={styles.titleRow}>
          <ZNKTouchableWrapper
            accessibilityState={{ expanded: isShown }}
            onPress={() => setIsShown(!isShown)}
          >
            <View style={styles.toggle}>
              <ZNKText variant="ui-small" style={[searchStyles.title, styles.title]}>
                {`${titleOf(1)} (${history.length}) `}
              </ZNKText>
              <TurningChevron turn={turn} {...icon} />
            </View>
          </ZNKTouchableWrapper>
          {history.length > 0 && (
            <ZNKTouchableWrapper hitSlop={spacing.s} onPress={clear}>
              <ZNKText variant="ui-small" style={styles.clear}>
                Clear
              </ZNKText>
            </ZNKTouchableWrapper>
          )}
        </View>
        {isShown && history.length > 0 && drawPills(history, 'recent-search')}
      </View>
      <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
      {data.length > 0 && (
        <View style={searchStyles.section}>
          <ZNKText variant="ui-small" accessibilityRole="header" style={searchStyles.title}>
            {titleOf(2)}
          </ZNKText>
          {drawPills(data, 'trending-now')}
        </View>
      )}
    </>
  );
}

const { color, spacing, typography } = appResources;
const icon = { width: 16, height: 16, accentColor: color.uiDarkSecondary };

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
  },
  /** No wider than its text, or it would take the place of "Clear" under a second tap. */
  toggle: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  clear: { ...typography.weightBold, color: color.uiBluePrimary },
});
