import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ConsentCardProps {
  /** Whether its box has to be ticked yet. */
  isError: boolean;
  children: ReactNode;
}

/** Holds terms with their box. */
export const ConsentCard = ({ isError, children }: ConsentCardProps) => (
  <ZNKCardView style={[styles.card, isError && styles.error]}>{children}</ZNKCardView>
);

interface InfoLinkProps {
  label?: string;
  onPress: () => void;
}

/** Opens more about the terms, from the lower right corner of their card. */
export const InfoLink = ({ label, onPress }: InfoLinkProps) =>
  label ? (
    <ZNKTouchableWrapper onPress={onPress}>
      <View style={styles.link}>
        <ZNKText style={styles.linkText}>{label}</ZNKText>
      </View>
    </ZNKTouchableWrapper>
  ) : null;

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { padding: spacing.m, gap: spacing.xs },
  error: { borderWidth: border.width.thin, borderColor: color.uiRedDark },
  /** Larger than its text, so that a finger meets it. */
  link: { alignSelf: 'flex-end', margin: -spacing.s, padding: spacing.s },
  linkText: {
    ...typography.uiTiny,
    ...typography.weightBold,
    color: color.uiBluePrimary,
    textAlign: 'right',
  },
});
