import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** The sections of a page about a claim, which end above the lower edge of the phone. */
export const ClaimScroll = ({ children }: PropsWithChildren) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={[
      styles.content,
      { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
    ]}
  >
    {children}
  </ScrollView>
);

interface ClaimPartProps {
  title?: string;
}

/** A heading, and the cards below it. */
export const ClaimPart = ({ title, children }: PropsWithChildren<ClaimPartProps>) => (
  <View style={styles.part}>
    <ZNKText variant="title-2" accessibilityRole="header">
      {title}
    </ZNKText>
    {children}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightStain },
  content: { gap: spacing.l, padding: spacing.m },
  part: { gap: spacing.xs },
});
