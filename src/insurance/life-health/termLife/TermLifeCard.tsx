import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface TermLifeCardProps {
  title?: TextKey;
  style?: StyleProp<ViewStyle>;
}

/** A white stripe across the page, set off from the next one. */
export const TermLifeCard = ({ title, style, children }: PropsWithChildren<TermLifeCardProps>) => (
  <View style={[styles.card, style]}>
    {title && (
      <ZNKText variant="title-3" style={styles.title}>
        {getText(title)}
      </ZNKText>
    )}
    {children}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    gap: spacing.s,
    marginBottom: spacing.xs,
    padding: spacing.m,
    backgroundColor: color.uiLightPrimary,
  },
  title: { color: color.uiDarkNeutral },
});
