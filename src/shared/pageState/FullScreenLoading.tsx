import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isWeb } from '@/platform/operatingSystem';

const { color, spacing, typography } = appResources;

interface FullScreenLoadingProps {
  title?: string;
  message?: string;
  emptyTitle?: boolean;
  themeColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Covers a screen that has nothing to show yet. */
export function FullScreenLoading({
  title,
  message,
  emptyTitle = false,
  themeColor = color.brandKarvelBlue,
  style,
}: FullScreenLoadingProps) {
  return (
    <View style={[styles.page, isWeb() ? styles.window : StyleSheet.absoluteFill, style]}>
      <ZNKLoadingIndicator color={themeColor} />
      {emptyTitle ? (
        <View style={styles.gap} />
      ) : (
        <ZNKText numberOfLines={2} style={styles.title}>
          {title || getText('general_loading_fullscreen_title')}
        </ZNKText>
      )}
      <ZNKText numberOfLines={2} style={styles.message}>
        {message || getText('general_loading_fullscreen_message')}
      </ZNKText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiLightPrimary,
  },
  /** A browser also knows positions that phones don't. */
  window: { position: 'fixed' as 'absolute', width: '100%', height: '100%' },
  gap: { height: spacing.xs },
  title: {
    ...typography.weightBold,
    color: color.textPrimary,
    marginTop: spacing.m,
    marginBottom: spacing.xxs,
    textAlign: 'center',
  },
  message: { color: color.textSecondary, textAlign: 'center' },
});
