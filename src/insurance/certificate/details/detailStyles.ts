import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

const { border, color, spacing } = appResources;

/** What the parts of a certificate's cards have in common. */
export const detailStyles = StyleSheet.create({
  card: { marginHorizontal: spacing.xs },
  block: {
    padding: spacing.m,
    borderTopWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
  },
});
