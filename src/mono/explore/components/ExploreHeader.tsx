import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { LegacyHeaderBackButton } from '@/shared/navigation/headers/LegacyHeaderBackButton';

interface ExploreHeaderProps {
  title?: string;
  subtitle?: string;
  /** Of the title; without it the title may wrap. */
  numberOfLines?: number;
  onBack: () => void;
  /** At the right edge: an `ExploreShareButton`. */
  children?: ReactNode;
}

/** The dark bar that the pages of explore draw themselves, in place of the navigator's header. */
export const ExploreHeader = ({
  title,
  subtitle,
  numberOfLines,
  onBack,
  children,
}: ExploreHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.bar}>
      <View style={styles.titles}>
        <ZNKText
          accessibilityRole="header"
          ink="white"
          numberOfLines={numberOfLines}
          style={styles.title}
        >
          {title}
        </ZNKText>
        {subtitle ? (
          <ZNKText variant="ui-tiny" style={styles.subtitle}>
            {subtitle}
          </ZNKText>
        ) : null}
      </View>
      <View style={[styles.edge, styles.left]}>
        <LegacyHeaderBackButton onPress={onBack} />
      </View>
      <View style={[styles.edge, styles.right]}>{children}</View>
    </View>
  </View>
);

const { color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingTop: ZNKUtil.getStatusBarHeight(),
    backgroundColor: color.uiDarkPrimary,
  },
  bar: { minHeight: ZNKUtil.getNavBarHeight(), justifyContent: 'center' },
  titles: { marginHorizontal: spacing.xxxl },
  title: { ...typography.weightMedium, textAlign: 'center' },
  subtitle: { color: color.uiLightNeutral, textAlign: 'center' },
  edge: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
});
