import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { R, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';

export interface TabBarProps {
  activeIndex: number;
  handleItemPress: (index: number) => void;
  title?: readonly string[];
}

const { color, spacing, border } = R;

/** More tabs than this don't share the width: the last one that is seen is cut, to show that more follow. */
const TABS_SIDE_BY_SIDE = 3;

function itemWidth(screenWidth: number, tabCount: number): number {
  const margins = 2 * spacing.xs;
  return tabCount > TABS_SIDE_BY_SIDE
    ? screenWidth / (TABS_SIDE_BY_SIDE + 0.5) - margins
    : Math.floor(screenWidth / tabCount - margins);
}

/** The labels of tabs, of which one is marked. */
export default function TabViewTabBar({
  activeIndex,
  handleItemPress,
  title = [],
  labelStyle,
}: TabBarProps & { labelStyle?: StyleProp<TextStyle> }) {
  const { width: windowWidth } = useWindowDimensions();
  const width = itemWidth(windowWidth, title.length);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityRole="tablist"
      style={[styles.strip, { width: windowWidth }]}
    >
      {title.map((label, index) => {
        const isActive = index === activeIndex;
        return (
          <ZNKTouchableWrapper
            key={flatListKeyExtractor(null, index)}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            onPress={() => handleItemPress(index)}
          >
            <View style={[styles.item, { width }, isActive && styles.activeItem]}>
              <ZNKText
                numberOfLines={2}
                style={[
                  R.typography.title3,
                  styles.label,
                  isActive && styles.activeLabel,
                  labelStyle,
                ]}
              >
                {label}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    maxWidth: '100%',
    borderTopWidth: border.width.thin,
    borderBottomWidth: border.width.thin,
    borderColor: color.borderSubtle,
  },
  item: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing.xs,
    paddingHorizontal: spacing.xs,
  },
  activeItem: { borderBottomWidth: border.width.bold, borderBottomColor: color.uiBluePrimary },
  label: { textAlign: 'center', color: color.uiDarkSecondary },
  activeLabel: { color: color.uiBluePrimary },
});
