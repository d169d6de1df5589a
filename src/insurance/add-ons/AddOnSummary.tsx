import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

/** The ground below the title of a card on which its details stand. */
export const AddOnSummary = ({ children }: PropsWithChildren) => (
  <View style={styles.summary}>{children}</View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  summary: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xxs,
    backgroundColor: color.uiLightNeutral,
  },
});
