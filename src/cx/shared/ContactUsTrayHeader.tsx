import { Animated, StyleSheet, View } from 'react-native';
import { OverlayTitle } from '@/cx/shared/OverlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZText, useKZTheme } from '@/kits/kz';
import type { KZTextInk } from '@/kits/kz/components/KZText';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { TrayColor } from './ContactUsBottomTray';

interface ContactUsTrayHeaderProps {
  title: string;
  subtitle?: string;
  titleTextColor?: KZTextInk;
  subTitleTextColor?: KZTextInk;
  containerBackgroundColor?: TrayColor;
  closeButtonColor?: string;
  /** Whether content lies under the header. */
  isScrolled?: boolean;
  onDismiss?: () => void;
}

/** Names a tray, and closes it. */
export function ContactUsTrayHeader({
  title,
  subtitle,
  titleTextColor,
  subTitleTextColor,
  containerBackgroundColor,
  closeButtonColor,
  isScrolled = false,
  onDismiss,
}: ContactUsTrayHeaderProps) {
  const { KZStyleLineBordercolorSubtle } = useKZTheme().KZComponents;
  return (
    <Animated.View
      style={[
        styles.row,
        {
          backgroundColor: containerBackgroundColor,
          borderBottomColor: isScrolled ? KZStyleLineBordercolorSubtle : 'transparent',
        },
      ]}
    >
      <View style={styles.texts}>
        <OverlayTitle variant="titleSmall" ink={titleTextColor}>
          {title}
        </OverlayTitle>
        {subtitle ? (
          <KZText variant="uiNormal" ink={subTitleTextColor}>
            {subtitle}
          </KZText>
        ) : null}
      </View>
      <ZNKTouchableWrapper
        testID="button-close"
        accessibilityLabel={getText('cx_helpcenter_close_button')}
        hitSlop={appResources.spacing.s}
        onPress={() => onDismiss?.()}
      >
        <View>
          <CloseIcon accentColor={closeButtonColor} />
        </View>
      </ZNKTouchableWrapper>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: appResources.spacing.s,
    padding: appResources.spacing.m,
    // Always there, so that nothing moves when it shows.
    borderBottomWidth: 1,
  },
  texts: { flex: 1 },
});
