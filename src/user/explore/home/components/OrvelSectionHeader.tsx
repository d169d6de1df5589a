import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface OrvelSectionHeaderProps {
  title?: string;
  subtitle?: string;
}

export const OrvelSectionHeader = ({ title, subtitle }: OrvelSectionHeaderProps) => (
  <View style={styles.header}>
    {title ? (
      <ZNKText variant="title-1" accessibilityRole="header">
        {title}
      </ZNKText>
    ) : null}
    {subtitle ? (
      <ZNKText variant="ui-small" ink="secondary">
        {subtitle}
      </ZNKText>
    ) : null}
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  header: {
    gap: spacing.xxs,
    paddingTop: spacing.l,
    paddingBottom: spacing.s,
    paddingHorizontal: spacing.m,
  },
});
