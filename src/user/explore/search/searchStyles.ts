import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, spacing, typography } = appResources;

/** What both views below the search field look like. */
export const searchStyles = StyleSheet.create({
  title: { ...typography.weightBold, color: color.uiDarkSecondary },
  section: { gap: spacing.s, padding: spacing.m },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
});
