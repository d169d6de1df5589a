import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, spacing } = appResources;

interface SettingsSectionProps {
  title: string;
  isLoading?: boolean;
  children: ReactNode;
}

/** A titled group of settings. */
export function SettingsSection({ title, isLoading = false, children }: SettingsSectionProps) {
  return (
    <View style={styles.section}>
      <ZNKText variant="title-1">{title}</ZNKText>
      <View style={styles.box}>
        {isLoading ? <ZNKLoadingIndicator accessible style={styles.indicator} /> : children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: spacing.m },
  box: { marginTop: spacing.xs, backgroundColor: color.uiLightPrimary },
  indicator: { alignSelf: 'center', margin: spacing.m },
});
