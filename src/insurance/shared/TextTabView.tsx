import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface TextTab {
  tabTitle?: string;
  tabStyle?: StyleProp<ViewStyle>;
  render: () => ReactNode;
}

interface TextTabViewProps {
  tabs: TextTab[];
  active?: number;
  /** Called by each press, also of the tab that is chosen already. */
  onChangeTab: (index: number) => void;
  titleStyle?: StyleProp<TextStyle>;
  /** Over the other one, for the chosen tab. */
  activeTitleStyle?: StyleProp<TextStyle>;
}

/** A row of texts, one of which is chosen, and the content that belongs to it. */
export const TextTabView = ({
  tabs,
  active = 0,
  onChangeTab,
  titleStyle,
  activeTitleStyle,
}: TextTabViewProps) => (
  <View>
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map(({ tabTitle, tabStyle }, index) => (
        <ZNKTouchableWrapper
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place in the row
          key={index}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === active }}
          onPress={() => onChangeTab(index)}
        >
          <View style={[styles.tab, tabStyle, index === active && styles.active]}>
            <ZNKText style={[styles.title, titleStyle, index === active && activeTitleStyle]}>
              {tabTitle}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      ))}
    </View>
    <View style={styles.content}>{tabs[active]?.render()}</View>
  </View>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: border.width.thin,
    borderBottomWidth: border.width.thin,
    borderColor: color.borderSubtle,
  },
  tab: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.xxs,
    borderBottomWidth: border.width.thick,
    borderColor: 'transparent',
  },
  active: { borderColor: color.uiBluePrimary },
  title: { ...typography.uiSmall, ...typography.weightBold, textAlign: 'center' },
  content: { padding: spacing.s },
});
