/*
 * Lists the cards in view, as told by a monitor around each card of a horizontal list inside a
 * vertical feed. The feed carries the root monitor and the list the container monitor, so
 * scrolling in either direction can bring a card in or out.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { withVisibilityRootMonitor } from '@/platform/visibility/withVisibilityRootMonitor';
import { Sample } from '../Sample';

/**
 * Both are wrapped once, outside the component. Wrapped during a render, they would be new
 * component types each time, and React would remount them and lose their scroll positions.
 */
const Feed = withVisibilityRootMonitor(ScrollView);
const Carousel = withVisibilityContainerMonitor(FlatList<string>);

export default function VisibilityMonitorSamples() {
  // Changed through an updater function, since several cards may report before the next render and
  // each must build on the last. Names stand in order of arrival: if Bali leaves and returns,
  // ['Bali', 'Tokyo'] becomes ['Tokyo', 'Bali'].
  const [seen, setSeen] = useState<string[]>([]);
  return (
    <Sample label={`cards in view: ${seen.join(', ') || 'none'}`}>
      <Feed style={styles.feed} testID="feed">
        <View style={styles.gap} />
        <Carousel
          horizontal
          data={['Bali', 'Tokyo', 'Seoul', 'Hanoi']}
          renderItem={({ item }) => (
            <VisibilityMonitor
              style={styles.card}
              onVisibilityChange={(isSeen) =>
                setSeen((cards) =>
                  isSeen ? [...cards, item] : cards.filter((card) => card !== item),
                )
              }
            >
              <Text>{item}</Text>
            </VisibilityMonitor>
          )}
        />
        <View style={styles.gap} />
      </Feed>
    </Sample>
  );
}

/**
 * The gap of 300 is higher than the feed of 240, so the cards begin below the visible part and
 * must be scrolled to.
 */
const styles = StyleSheet.create({
  feed: { height: 240, borderWidth: 1 },
  gap: { height: 300 },
  card: { width: 150, height: 100, marginRight: 10, backgroundColor: '#9fd3ff' },
});
