/*
 * Draws a row of tabs with a line at the top that marks the active one. The owner holds the active
 * index, and the bar only reports presses. Two measures feed the line: the width of the bar gives
 * its length, and the layout of each item gives the hook the place to slide to.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSlidingIndicator } from '@/kits/common/motion/useSlidingIndicator';
import { PressArea } from '@/kits/common/press/PressArea';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { INDICATOR_HEIGHT, KZBottomBarItem, type KZBottomBarItemProps } from './KZBottomBarItem';

interface KZBottomBarProps {
  /**
   * The `key` identifies an item for React, while `onChange` and `activeTabIndex` go by its place
   * in the array.
   */
  items: readonly (Pick<KZBottomBarItemProps, 'label' | 'Icon' | 'width'> & { key: string })[];
  activeTabIndex: number;
  /** Called with the index of another item when that is pressed. */
  onChange?: (index: number) => void;
  /**
   * Set on the bar and also handed to each item.
   */
  testID?: string;
}

export function KZBottomBar({ items, activeTabIndex, onChange, testID }: KZBottomBarProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZBorder } = KZPrimitives;
  // Shared out equally among the items for the line: 300 with three items makes it 100 long. Until
  // the first layout it is 0 and the line cannot be seen.
  const [width, setWidth] = useState(0);
  const indicator = useSlidingIndicator(activeTabIndex, useKZDetails().timings.bottomBarLine);

  // Starts the slide at once, without waiting for the owner to pass a new `activeTabIndex`. The
  // selected state and the look of the items do wait for that prop.
  const choose = (index: number) => {
    // Without a listener the line must not move either, as no owner could follow it.
    if (!onChange || index === activeTabIndex) return;
    onChange(index);
    indicator.slideTo(index);
  };

  // The line is left out for an empty list, which would otherwise divide the width by zero.
  return (
    <View
      accessibilityRole="tablist"
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        styles.bar,
        {
          borderTopWidth: KZBorder.width.thick,
          borderTopColor: KZComponents.KZStyleLineBordercolorSubtle,
        },
      ]}
    >
      <View style={styles.items}>
        {items.map(({ key, ...item }, index) => (
          <PressArea
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === activeTabIndex }}
            onPress={() => choose(index)}
            onLayout={({ nativeEvent }) => indicator.placeItem(index, nativeEvent.layout)}
            style={styles.item}
          >
            <KZBottomBarItem {...item} isActive={index === activeTabIndex} testID={testID} />
          </PressArea>
        ))}
        {items.length > 0 && (
          <Animated.View
            style={[
              styles.indicator,
              {
                width: width / items.length,
                backgroundColor: KZComponents.KZUiTabBordercolorActive,
                transform: [{ translateX: indicator.x }],
              },
            ]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The bar is only as wide as its items together, up to the width of its parent, where the items
 * shrink. The line is positioned absolutely, so it takes no room in the row.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'flex-start', maxWidth: '100%' },
  items: { flexDirection: 'row', alignItems: 'center' },
  item: { flexShrink: 1 },
  indicator: { position: 'absolute', top: 0, height: INDICATOR_HEIGHT },
});
