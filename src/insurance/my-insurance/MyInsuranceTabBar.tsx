import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentIcon } from '@/insurance/plan-detail/DocumentIcon';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface MyInsuranceTabBarProps {
  /** Text keys. */
  tabs: string[];
  activeTab: number;
  goToTab: (index: number) => void;
}

const icons: ComponentType<PictureProps>[] = [ShieldIcon, DocumentIcon];

export const MyInsuranceTabBar = ({ tabs, activeTab, goToTab }: MyInsuranceTabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {tabs.map((label, index) => {
      const isActive = index === activeTab;
      const ink = isActive ? color.uiBluePrimary : color.uiDarkSecondary;
      const Icon = icons[index];
      return (
        <ZNKTouchableWrapper
          key={label}
          accessibilityRole="tab"
          accessibilityState={{ selected: isActive }}
          onPress={() => goToTab(index)}
        >
          <View style={[styles.tab, isActive && styles.active]}>
            <Icon accentColor={ink} />
            <ZNKText smartKey={label} style={[styles.label, { color: ink }]} />
          </View>
        </ZNKTouchableWrapper>
      );
    })}
  </View>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: border.width.thick,
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiLightPrimary,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.s,
    borderBottomWidth: border.width.bold,
    borderColor: 'transparent',
  },
  active: { borderColor: color.brandKarvelBlue },
  label: { ...typography.uiBaseline, ...typography.weightMedium, flexShrink: 1 },
});
