import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** A card with its title above it. */
export const RenewalSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <ZNKText variant="title-2" accessibilityRole="header">
      {title}
    </ZNKText>
    <ZNKCardView>{children}</ZNKCardView>
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  section: { gap: spacing.s, marginHorizontal: spacing.m, marginBottom: spacing.l },
});
