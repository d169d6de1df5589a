import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

interface FieldsPageProps {
  style?: StyleProp<ViewStyle>;
}

/** A page that scrolls, and whose fields stay above the keyboard. */
export const FieldsPage = ({ style, children }: PropsWithChildren<FieldsPageProps>) => (
  <PageAboveKeyboard style={[styles.page, style]}>
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[
        styles.content,
        { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
      ]}
    >
      {children}
    </ScrollView>
  </PageAboveKeyboard>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: { gap: spacing.m, padding: spacing.m },
});
