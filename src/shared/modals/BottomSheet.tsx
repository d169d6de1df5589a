import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKModal, ZNKSnackbarContainer, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import type { ZNKModalProps } from '@/kits/znk/overlays/ZNKModal';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { border, color, spacing, typography } = appResources;

const CLOSE_ICON_SIZE = 24;
/** Of the window, so that a way out stays above the sheet. */
const MAX_SHARE = 0.75;

interface BottomSheetProps extends Omit<ZNKModalProps, 'onDismiss'> {
  /** Asked for by the back button, a press beside the sheet, a swipe down and the close button. */
  onClose: () => void;
  title?: string;
  /** Shows under a title only. */
  subtitle?: string;
  withCloseButton?: boolean;
  /** In points; never more than three quarters of the window. What is higher has to scroll by itself. */
  maxHeight?: number;
  /** A "tray" has its mark above it, a lower header, and leaves the space at its end to its content. */
  variant?: 'sheet' | 'tray';
  /**
   * Shows messages above the sheet, which would hide those of the page: `messages.current?.show({ … })`. What is
   * still to be read when the sheet has closed belongs to the page.
   */
  messages?: Ref<SnackbarHandle>;
  children?: ReactNode;
}

/**
 * A sheet at the lower edge of the screen, with a header and whatever its owner puts into it. The owner shows and
 * hides it with `isVisible`; `onModalHide` tells when it has gone. Lists in it scroll, and a swipe that scrolls
 * one back doesn't close it. All other properties go to the modal: `swipeDirection={undefined}` turns swiping off.
 *
 *     <BottomSheet isVisible={isOpen} onClose={close} title={…} withCloseButton>
 *       <FlatList … />
 *     </BottomSheet>
 */
export function BottomSheet({
  onClose,
  title,
  subtitle,
  withCloseButton = false,
  maxHeight,
  variant = 'sheet',
  messages,
  style,
  children,
  ...modal
}: BottomSheetProps) {
  const { height } = useWindowDimensions();
  const look = looks[variant];
  const mark = <View style={[styles.mark, look.mark]} />;
  return (
    <ZNKModal
      swipeDirection="down"
      propagateSwipe
      onSwipe={onClose}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      accessibilityLabel={title}
      trayColor={color.uiLightPrimary}
      // Above a keyboard a high sheet takes all the room there is, but for an iPhone's status bar.
      style={[styles.edgeToEdge, { paddingTop: ZNKUtil.getStatusBarHeight() }, style]}
      {...modal}
    >
      {variant === 'tray' && mark}
      <View
        style={[styles.sheet, { maxHeight: Math.min(maxHeight || height, height * MAX_SHARE) }]}
      >
        {variant === 'sheet' && mark}
        {title || withCloseButton ? (
          <View style={[styles.header, look.header]}>
            {/* As wide as the close button, so that the title stays in the middle. */}
            {withCloseButton && <View style={styles.besideTitle} />}
            <View style={styles.titles}>
              <ZNKText accessibilityRole="header" style={[styles.title, look.title]}>
                {title}
              </ZNKText>
              {title && subtitle ? <ZNKText style={styles.subtitle}>{subtitle}</ZNKText> : null}
            </View>
            {withCloseButton && (
              <ZNKTouchableWrapper
                accessibilityLabel={getText('general_button_close')}
                hitSlop={spacing.s}
                onPress={onClose}
              >
                <View style={styles.closeIcon}>
                  <CloseIcon
                    width={CLOSE_ICON_SIZE}
                    height={CLOSE_ICON_SIZE}
                    accentColor={color.uiDarkSecondary}
                  />
                </View>
              </ZNKTouchableWrapper>
            )}
          </View>
        ) : null}
        {children}
        {variant === 'sheet' && <View style={{ height: ZNKUtil.isIphoneX() ? 32 : 8 }} />}
      </View>
      <ZNKSnackbarContainer ref={messages} />
    </ZNKModal>
  );
}

const looks = {
  sheet: StyleSheet.create({
    mark: { width: 32, margin: spacing.xs },
    header: { paddingVertical: spacing.m, borderBottomWidth: border.width.thick },
    title: {},
  }),
  tray: StyleSheet.create({
    mark: { width: 24, margin: 5 },
    header: { minHeight: 44, paddingVertical: spacing.xs, borderBottomWidth: border.width.thin },
    title: typography.weightMedium,
  }),
};

const styles = StyleSheet.create({
  edgeToEdge: { margin: 0, justifyContent: 'flex-end' },
  mark: {
    height: 5,
    borderRadius: border.radius.default,
    alignSelf: 'center',
    backgroundColor: color.uiLightSecondary,
  },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: border.radius.default,
    borderTopRightRadius: border.radius.default,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
  header: { flexDirection: 'row', alignItems: 'center', borderColor: color.borderSubtle },
  besideTitle: { width: CLOSE_ICON_SIZE + 2 * spacing.s },
  titles: { flex: 1 },
  title: { ...typography.title2, color: color.uiDarkPrimary, textAlign: 'center' },
  subtitle: { ...typography.uiTiny, color: color.uiDarkSecondary, textAlign: 'center' },
  closeIcon: { paddingHorizontal: spacing.s },
});
