import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSlidingIndicator } from '@/kits/common/motion/useSlidingIndicator';
import { PressArea } from '@/kits/common/press/PressArea';
import { EdgeFades } from '@/kits/common/scroll/EdgeFades';
import { useScrollEdges } from '@/kits/common/scroll/useScrollEdges';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { KZTabItem } from './KZTabItem';

interface KZTabsProps {
  items: readonly { key: string; label: string }[];
  activeTabIndex: number;
  /** Called with the index of another tab when that is pressed. */
  onChange?: (index: number) => void;
  /** Lets the tabs keep their widths; else they share the width of the strip. */
  scrollable?: boolean;
  /** Veils the edges behind which there are more tabs. */
  useOverlay?: boolean;
  /** Of the strip. */
  testID?: string;
}

export function KZTabs({
  items,
  activeTabIndex,
  onChange,
  scrollable = false,
  useOverlay = false,
  testID,
}: KZTabsProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZOpacity, KZSize } = KZPrimitives;
  const { timings, spaceBeforeTab } = useKZDetails();
  const strip = useRef<ScrollView>(null);
  const { edges, width: visibleWidth, ...measuring } = useScrollEdges(KZSize.xl);
  const indicator = useSlidingIndicator(activeTabIndex, timings.tabLine);

  const revealActiveTab = () => {
    const tab = indicator.placeOf(activeTabIndex);
    if (!scrollable || !visibleWidth || !tab || tab.x + tab.width <= visibleWidth) return;
    const isLast = activeTabIndex === items.length - 1;
    const space = isLast ? 0 : tab.width * spaceBeforeTab;
    strip.current?.scrollTo({ x: tab.x - space, animated: true });
  };
  const revealInStrip = useEffectEvent(revealActiveTab);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the strip has another width
  useEffect(() => revealInStrip(), [visibleWidth]);

  return (
    <View style={styles.container}>
      <ScrollView
        {...measuring}
        ref={strip}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={!scrollable && styles.stretched}
        accessibilityRole="tablist"
        testID={testID}
      >
        {items.map(({ key, label }, index) => {
          const isActive = index === activeTabIndex;
          return (
            <PressArea
              key={key}
              accessibilityRole="tab"
              accessibilityState={{ selected: isActive }}
              onPress={() => !isActive && onChange?.(index)}
              onLayout={({ nativeEvent }) => {
                indicator.placeItem(index, nativeEvent.layout);
                if (isActive) revealActiveTab();
              }}
              style={!scrollable && styles.equalTab}
            >
              <KZTabItem
                label={label}
                isActive={isActive}
                testID={testID && `${testID}-item-${index}`}
              />
            </PressArea>
          );
        })}
        <Animated.View
          style={[
            styles.indicator,
            {
              left: indicator.x,
              width: indicator.width,
              backgroundColor: KZComponents.KZUiTabBordercolorActive,
            },
          ]}
        />
      </ScrollView>
      {useOverlay && (
        <EdgeFades
          edges={edges}
          width={KZSize.xl}
          color={KZComponents.KZStyleSurfaceBgcolor}
          opacity={KZOpacity.washed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row' },
  stretched: { width: '100%' },
  equalTab: { flex: 1, alignSelf: 'flex-end' },
  indicator: { position: 'absolute', bottom: 0, height: 3 },
});
