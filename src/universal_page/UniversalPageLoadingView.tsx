import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

/** Covers the screen until its page is there. */
export const UniversalPageLoadingView = memo(function UniversalPageLoadingView({
  message = getText('general_loading_fullscreen_message'),
}: {
  message?: string;
}) {
  return (
    <View style={styles.cover}>
      <ZNKLoadingIndicator />
      <ZNKText style={styles.message}>{message}</ZNKText>
    </View>
  );
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: color.uiLightPrimary,
  },
  message: { textAlign: 'center' },
});
