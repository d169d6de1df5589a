/*
 * Shows topics as a horizontal row of chips and reports which of them stay in view. A press either
 * opens the topic's link or goes to the owner, who holds the selection. Reports run through two
 * timers: one waits until the view has settled, the other marks the row as swiped. Both live in a
 * closure made once, beside the action that the next report will carry.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { inert } from '@/kits/common/inert';
import { containedRow } from '@/kits/common/scroll/containedRow';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useLatest } from '@/platform/useLatest';
import { EXPLORE_COACHMARK_MANAGE_INTEREST } from '../exploreFeedConstants';
import type { TopicFilter } from '../exploreItems';
import { ExploreHint } from './ExploreHint';
import { TopicFilterChip } from './TopicFilterChip';
import { useInterestTutor } from './useInterestTutor';

const INTERESTS = 'quorvanta://explore/preference';

/** Until the topics that are in view are reported, in milliseconds. */
const VIEW_PAUSE = 800;
const SCROLL_PAUSE = 500;

/** Whether the topics in view are those that everybody sees, or were scrolled to. */
type FilterAction = '' | 'SEEN' | 'SWIPE';

export interface TopicFilterBarProps {
  filters: TopicFilter[];
  selectedFilters: TopicFilter[];
  /** They are on their way, and have their room already. */
  areFiltersLoading?: boolean;
  /** Told of a press on a topic that can be chosen. */
  onFilterPressed: (filter: TopicFilter) => void;
  /**
   * Called after a pause with the topics then in view, not at each change.
   */
  onViewableItemsChanged: (filters: TopicFilter[], action: FilterAction) => void;
}

/** A row of topics to choose from. */
export function TopicFilterBar({
  filters,
  selectedFilters,
  areFiltersLoading = false,
  onFilterPressed,
  onViewableItemsChanged,
}: TopicFilterBarProps) {
  const count = filters.length;
  const coachmark = useInterestTutor(count);
  const latest = useLatest(onViewableItemsChanged);
  // The initialiser runs once, so the list keeps the same handlers for the life of the bar, and
  // the timers change without a render. `latest` lets a late timer reach the newest callback.
  const [{ reportView, noteScroll, noteTopics, stop }] = useState(() => {
    let action: FilterAction = '';
    let viewTimer: ReturnType<typeof setTimeout> | undefined;
    let scrollTimer: ReturnType<typeof setTimeout> | undefined;
    return {
      reportView({ viewableItems }: { viewableItems: ViewToken<TopicFilter>[] }) {
        // Each change of view restarts the wait, so only the last set within 800 ms is reported.
        // `action` is read when the timer fires, not when it is set.
        clearTimeout(viewTimer);
        viewTimer = setTimeout(
          () =>
            latest.current(
              viewableItems.map(({ item }) => item),
              action,
            ),
          VIEW_PAUSE,
        );
      },
      noteScroll() {
        clearTimeout(scrollTimer);
        // Takes effect 500 ms after the last scroll event, ahead of the report. If scrolling ends
        // at 0 as a chip comes in, this runs at 500, the list tells of the chip at about 600, and
        // the report at about 1400 says SWIPE.
        scrollTimer = setTimeout(() => {
          action = 'SWIPE';
        }, SCROLL_PAUSE);
      },
      noteTopics() {
        action = 'SEEN';
      },
      stop() {
        clearTimeout(viewTimer);
        clearTimeout(scrollTimer);
      },
    };
  });
  // Sets the action back to SEEN when the number of topics changes; an empty row leaves it as it
  // was.
  useEffect(() => {
    if (count > 0) noteTopics();
  }, [count, noteTopics]);
  // Unmounting drops a report that is still waiting.
  useEffect(() => stop, [stop]);

  // Stands after all the hooks, whose order must not change between renders. While loading, an
  // invisible chip with a blank label keeps the height of the row.
  if (count === 0) {
    return areFiltersLoading ? (
      <View {...inert} style={[styles.bar, styles.room]}>
        <TopicFilterChip label=" " value="" onPress={onFilterPressed} />
      </View>
    ) : null;
  }
  const renderChip = ({ item }: { item: TopicFilter }) => {
    // `position` is kept off the chip's props and only handed back with a press.
    const { position, ...topic } = item;
    const chip = (
      <TopicFilterChip
        {...topic}
        isSelected={selectedFilters.some(({ value }) => value === topic.value)}
        onPress={() => {
          // A topic with a link opens it and doesn't reach `onFilterPressed`, so it can't be
          // selected from here.
          if (topic.deeplink) deepLinkOpener.openURL(topic.deeplink);
          else onFilterPressed({ label: topic.label, value: topic.value, position });
        }}
      />
    );
    // Only the chip that leads to the interests is wrapped in the hint, which shares its ref with
    // the tutor hook.
    if (topic.deeplink !== INTERESTS) return chip;
    return (
      <ExploreHint
        coachmarkRef={coachmark}
        coachmarkKey={EXPLORE_COACHMARK_MANAGE_INTEREST}
        messageKey="explore_feed_coachmark_add_to_interest"
      >
        {chip}
      </ExploreHint>
    );
  };
  return (
    <FlatList
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      data={filters}
      extraData={selectedFilters}
      keyExtractor={({ value }) => value}
      renderItem={renderChip}
      onScroll={noteScroll}
      viewabilityConfig={inView}
      onViewableItemsChanged={reportView}
      style={[styles.bar, containedRow]}
      contentContainerStyle={styles.chips}
    />
  );
}

/**
 * A chip counts as in view once 90 percent of it has shown for 600 ms. Kept outside the component
 * because `FlatList` doesn't support changing this config while mounted.
 */
const inView = { itemVisiblePercentThreshold: 90, minimumViewTime: 600 };

const { spacing } = appResources;
const styles = StyleSheet.create({
  bar: { flexGrow: 0, marginTop: spacing.s },
  chips: { paddingRight: spacing.m },
  room: { opacity: 0 },
});
