import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { stepAccess } from '@/kits/common/stepAccess';
import { ZNKUtil } from '../../support/ZNKUtil';
import { R } from '../../theme/R';
import { BreadCrumbIndexIndicator } from './BreadCrumbIndexIndicator';
import { BreadCrumbItemText } from './BreadCrumbItemText';
import type { BreadCrumbListProps } from './BreadCrumbVerticalList';
import {
  getTextMaxWidth,
  HORIZONTAL_LINE_LENGTH,
  ITEM_MAX_LENGTH,
  isActive,
  keyExtractor,
} from './breadCrumbLayout';

/** The steps in a row that scrolls, joined by short lines. */
export function BreadCrumbHorizontalList({ theme, events, activeEventIndex }: BreadCrumbListProps) {
  /** A browser's window need not be as wide as the screen. */
  const [webTextWidth, setWebTextWidth] = useState(0);
  const list = useRef<FlatList<string>>(null);
  const last = events.length - 1;
  const revealActive = () => {
    if (activeEventIndex === undefined || !events[activeEventIndex]) return;
    list.current?.scrollToIndex({ index: activeEventIndex, animated: false });
  };
  return (
    <View
      key={theme.lightPrimary}
      onLayout={({ nativeEvent }) =>
        setWebTextWidth(
          (known) =>
            known || nativeEvent.layout.width - 2 * HORIZONTAL_LINE_LENGTH - 4 * R.spacing.s,
        )
      }
      style={[styles.band, { backgroundColor: theme.brand }]}
    >
      <FlatList
        ref={list}
        horizontal
        data={events}
        extraData={webTextWidth}
        keyExtractor={keyExtractor}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={revealActive}
        // A step that isn't measured yet is revealed when the list has grown by it.
        onScrollToIndexFailed={() => {}}
        snapToAlignment="start"
        decelerationRate="fast"
        renderItem={({ item, index }) => {
          const step = { theme, index, activeEventIndex };
          const maxWidth = ZNKUtil.isWeb()
            ? webTextWidth || undefined
            : getTextMaxWidth(index, last);
          return (
            <View {...stepAccess(isActive(index, activeEventIndex))} style={styles.step}>
              <BreadCrumbIndexIndicator {...step} />
              <View style={{ maxWidth }}>
                <BreadCrumbItemText {...step} text={item} numberOfLines={1} ellipsizeMode="tail" />
              </View>
              {index !== last && (
                <View style={[styles.line, { backgroundColor: theme.lightPrimary }]} />
              )}
            </View>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: R.spacing.s },
  step: { flexDirection: 'row', paddingVertical: R.spacing.xs, maxWidth: ITEM_MAX_LENGTH },
  line: {
    width: HORIZONTAL_LINE_LENGTH,
    height: 2,
    alignSelf: 'center',
    marginHorizontal: R.spacing.s,
  },
});
