/*
 * Draws a row of equally wide tabs, each with an optional picture, a one-line label and a line
 * below it. It keeps no state: the owner passes the tabs and the index of the active one, and a
 * press hands the index and its config back through `goToTab`. The row looks different only once
 * the owner passes a new `activeTab`.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TabConfig } from '../useFeatureTabs';

interface ExploreTabBarProps {
  fcConfig: TabConfig[];
  /**
   * An index into `fcConfig`. A number outside the array leaves every tab unselected.
   */
  activeTab: number;
  /**
   * Called for a press on the active tab too, so the receiver decides what a repeated press does.
   */
  goToTab: (index: number, config: TabConfig) => void;
  /** Cuts long labels off without an ellipsis. */
  isClipped?: boolean;
}

/** The tabs of a page of explore, side by side and equally wide. */
export const ExploreTabBar = ({ fcConfig, activeTab, goToTab, isClipped }: ExploreTabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {fcConfig.map((config, index) => {
      // One comparison drives the accessibility state, the label colour and the line. With
      // `activeTab` 1 of three tabs, only the second gets all three.
      const isActive = index === activeTab;
      return (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: several tabs may open links, all of one type
          key={index}
          accessibilityRole="tab"
          accessibilityState={{ selected: isActive }}
          onPress={() => goToTab(index, config)}
          style={styles.tab}
        >
          <View style={styles.content}>
            {config.image && <ZNKImage source={{ uri: config.image }} style={styles.image} />}
            <ZNKText
              variant="ui-small"
              smartKey={config.label}
              numberOfLines={1}
              ellipsizeMode={isClipped ? 'clip' : 'tail'}
              style={[
                styles.label,
                isClipped && clipped,
                config.image && styles.besideImage,
                isActive && styles.activeLabel,
              ]}
            />
          </View>
          <View style={[styles.line, isActive && styles.activeLine]} />
        </PressArea>
      );
    })}
  </View>
);

/** What `ellipsizeMode` is in a browser. */
const clipped: object = { textOverflow: 'clip' };

/**
 * Read below the component, which is fine because its body first runs at render, when the whole
 * module has been evaluated.
 */
const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: border.width.thick,
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiDarkPrimary,
  },
  tab: { flex: 1 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing.xs,
    paddingVertical: spacing.s,
  },
  image: { width: 20, height: 20 },
  label: { ...typography.weightMedium, flexShrink: 1, color: color.uiLightSecondary },
  besideImage: { marginLeft: spacing.xs },
  activeLabel: { color: color.uiLightPrimary },
  line: { height: 3, borderRadius: border.radius.default },
  activeLine: { backgroundColor: color.uiBluePrimary },
});
