import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PromoNavigationItem, PromoNavigationStyle } from './promoDetail';

interface PromoSectionNavBarProps {
  navigationItems: PromoNavigationItem[];
  activeContainerId: string;
  onScrollToPress: (containerId: string) => void;
  /** Replaces the colours of the bar, all of them. */
  style?: PromoNavigationStyle;
}

/** A tab for each section of a page. The active one stays in sight. */
export function PromoSectionNavBar({
  navigationItems,
  activeContainerId,
  onScrollToPress,
  style = defaultColors,
}: PromoSectionNavBarProps) {
  const bar = useRef<ScrollView>(null);
  const places = useRef(new Map<string, number>());

  const show = (containerId: string) => {
    const left = places.current.get(containerId);
    if (left !== undefined)
      bar.current?.scrollTo({ x: Math.max(0, left - MARGIN), animated: true });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bar moves with its active tab alone.
  useEffect(() => show(activeContainerId), [activeContainerId]);

  return (
    <ScrollView
      ref={bar}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      style={{ backgroundColor: style.backgroundColor }}
      contentContainerStyle={styles.row}
    >
      {navigationItems.map(({ containerId, title, activeIconUrl, inactiveIconUrl }, index) => {
        const isActive = containerId === activeContainerId;
        const iconUrl = isActive ? activeIconUrl : inactiveIconUrl;
        return (
          <PressArea
            // biome-ignore lint/suspicious/noArrayIndexKey: the tabs never change their order
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            onPress={() => onScrollToPress(containerId)}
            onLayout={({ nativeEvent }) => {
              places.current.set(containerId, nativeEvent.layout.x);
              if (isActive) show(containerId);
            }}
            style={[
              styles.tab,
              { borderBottomColor: isActive ? style.activeLineColor : 'transparent' },
            ]}
          >
            {iconUrl ? (
              <ZNKImage source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />
            ) : null}
            <ZNKText
              variant="ui-small"
              style={[styles.title, { color: isActive ? style.activeTextColor : style.color }]}
            >
              {title}
            </ZNKText>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

/** Between the active tab and the edge of the bar. */
const MARGIN = 20;

const { color, spacing } = appResources;

const defaultColors: PromoNavigationStyle = {
  backgroundColor: color.uiLightNeutral,
  color: color.uiDarkSecondary,
  activeTextColor: color.uiBlueSecondary,
  activeLineColor: color.uiGreenSecondary,
};

const styles = StyleSheet.create({
  row: { flexGrow: 1, paddingHorizontal: spacing.xs },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    minHeight: 44,
    paddingTop: 3,
    paddingHorizontal: spacing.s,
    borderBottomWidth: 3,
  },
  icon: { width: 20, height: 20 },
  title: { fontWeight: 'bold' },
});
