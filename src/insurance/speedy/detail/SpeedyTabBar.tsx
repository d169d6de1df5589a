import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';

interface SpeedyTabBarProps {
  /** The labels. */
  items: (string | undefined)[];
  activeTab: number;
  onTabClick: (index: number) => void;
}

/** Scrolls sideways to the tab that is active. */
export function SpeedyTabBar({ items, activeTab, onTabClick }: SpeedyTabBarProps) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const positions = useRef<number[]>([]);
  const showTab = (index: number) =>
    scroll.current?.scrollTo({ x: positions.current[index] ?? 0, animated: true });

  useEffect(() => {
    scroll.current?.scrollTo({ x: positions.current[activeTab] ?? 0, animated: true });
  }, [activeTab]);

  return (
    <View style={styles.bar}>
      <ScrollView ref={scroll} horizontal showsHorizontalScrollIndicator={false}>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {items.map((label, index) => {
            const isActive = index === activeTab;
            return (
              <ZNKTouchableWrapper
                // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place in the row
                key={index}
                accessibilityRole="tab"
                accessibilityState={{ selected: isActive }}
                onLayout={({ nativeEvent }) => {
                  positions.current[index] = nativeEvent.layout.x;
                }}
                onPress={() => {
                  // Another tab comes under the finger.
                  noteChangeUnderFinger();
                  showTab(index);
                  onTabClick(index);
                }}
              >
                <View style={styles.tab}>
                  <KZText
                    variant="uiLarge"
                    ink={isActive ? 'KZStyleTextInkAction' : 'KZStyleTextInkSecondary'}
                  >
                    {label}
                  </KZText>
                  {isActive && <View style={styles.line} />}
                </View>
              </ZNKTouchableWrapper>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZSize }) =>
  StyleSheet.create({
    bar: {
      borderBottomWidth: KZBorder.width.thick,
      borderColor: tokens.KZStyleLineBordercolorSubtle,
    },
    tabs: { flexDirection: 'row' },
    tab: { alignItems: 'center', paddingHorizontal: KZSize.lg, paddingVertical: KZSize.md },
    line: {
      position: 'absolute',
      bottom: 0,
      left: '25%',
      right: '25%',
      height: KZBorder.width.bold,
      backgroundColor: tokens.KZStyleTextInkAction,
    },
  }),
);
