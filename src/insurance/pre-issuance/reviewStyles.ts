import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

const { border, color, spacing } = appResources;

export const REVIEW_BACKGROUND = '#e9e9ee';

/** What the parts of the review have in common. */
export const reviewStyles = StyleSheet.create({
  block: { backgroundColor: color.uiLightPrimary },
  part: { gap: spacing.xs, padding: spacing.m },
  /** Under a part that others follow. */
  divided: { borderBottomWidth: border.width.thin, borderColor: color.uiLightSecondary },
});
