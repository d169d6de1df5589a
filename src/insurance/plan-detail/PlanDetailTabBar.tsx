import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKTabBar } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';
import { PlanDetailBanner } from './PlanDetailBanner';

interface PlanDetailTabBarProps {
  insurancePlanDetail: InsurancePlanDetailData;
  tabs: TextKey[];
  activeTab: number;
  goToTab: (index: number) => void;
  /** How far it has left. */
  translateY: Animated.AnimatedInterpolation<number>;
  onBannerLayout: ViewProps['onLayout'];
  onTabsLayout: ViewProps['onLayout'];
}

/** Lies over the tops of the lists. A finger on the banner scrolls the list behind it. */
export const PlanDetailTabBar = ({
  insurancePlanDetail: { providerLogo, planTitle, planDescription },
  tabs,
  activeTab,
  goToTab,
  translateY,
  onBannerLayout,
  onTabsLayout,
}: PlanDetailTabBarProps) => (
  <Animated.View pointerEvents="box-none" style={[styles.header, { transform: [{ translateY }] }]}>
    <View pointerEvents="none" onLayout={onBannerLayout}>
      <PlanDetailBanner
        providerLogo={providerLogo}
        planTitle={planTitle}
        planDescription={planDescription}
      />
    </View>
    <View accessibilityRole="tablist" style={styles.row} onLayout={onTabsLayout}>
      {tabs.map((label, index) => (
        <View key={label} style={styles.tab}>
          <ZNKTabBar
            smartKey={label}
            isActive={index === activeTab}
            onPress={() => goToTab(index)}
            style={[styles.label, index !== activeTab && styles.withoutLine]}
          />
        </View>
      ))}
    </View>
  </Animated.View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: {
    flexDirection: 'row',
    minHeight: 40,
    backgroundColor: color.uiLightPrimary,
    borderBottomWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
  },
  tab: { flex: 1 },
  /** The line under the active label takes no place of its own. */
  label: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginTop: -border.width.bold,
    paddingHorizontal: spacing.xxs,
  },
  /** So that all labels stand at one height. */
  withoutLine: { paddingBottom: border.width.bold },
});
