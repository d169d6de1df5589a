import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

const { color, spacing } = appResources;

export interface MaintenanceTexts {
  title?: string;
  message?: string;
  /** Called by the try-again button, which is there only with it. */
  retry?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface MaintenanceLayoutProps extends MaintenanceTexts {
  picture: ReactNode;
}

/** Covers a screen that can't be shown. Without texts it says that the system is under maintenance. */
export function MaintenanceLayout({
  picture,
  title,
  message,
  retry,
  style,
}: MaintenanceLayoutProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.page, { width }, style]}>
      {/* Raises the group by the height of the header, so that it stands in the middle of the screen. */}
      <View style={[styles.picture, { marginTop: -ZNKUtil.getAppBarHeight() }]}>{picture}</View>
      <ZNKText variant="title-1" accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title || getText('general_error_maintenace_mode_title')}
      </ZNKText>
      <ZNKText numberOfLines={2} style={styles.message}>
        {message || getText('general_error_maintenace_mode_message')}
      </ZNKText>
      {retry && (
        <ZNKButton
          text={getText('general_button_try_again')}
          buttonStyle={appResources.style.buttonPrimary}
          onPress={givingWay(retry)}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiLightStain,
  },
  picture: { margin: spacing.m },
  title: { marginTop: spacing.m, color: color.textPrimary, textAlign: 'center' },
  message: { marginTop: spacing.m, color: color.textSecondary, textAlign: 'center' },
  button: { marginTop: spacing.m },
});
