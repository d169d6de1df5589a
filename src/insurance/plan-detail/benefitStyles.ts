import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

const { border, color, spacing, typography } = appResources;

/** What all benefits of a plan look like in its details. */
export const benefitStyles = StyleSheet.create({
  row: {
    padding: spacing.m,
    borderBottomWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
  },
  title: { ...typography.uiSmall, ...typography.weightMedium, color: color.uiDarkPrimary },
  subtitle: { ...typography.uiTiny, color: color.uiDarkSecondary },
  description: { marginTop: spacing.xs },
  text: { ...typography.uiTiny, lineHeight: 20, color: color.uiDarkSecondary },
});
