import { type ComponentType, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKButton } from '../controls/ZNKButton';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { spacing, border, typography } = R;

export interface TrayHeaderProps {
  title?: string;
  subtitle?: string;
  withCloseButton?: boolean;
  /** A text key. Without it the close button is an icon. */
  closeButtonText?: string;
  IconLeft?: ComponentType;
  IconRight?: ComponentType;
}

export function TrayHeader({
  title,
  subtitle,
  withCloseButton,
  closeButtonText,
  IconLeft,
  IconRight,
  onClose,
}: TrayHeaderProps & { onClose: () => void }) {
  const theme = useTheme();
  const titleRole = useOverlayTitle();
  // As much on both sides, so that the title stays in the middle and a long one doesn't run under the icons.
  const [sideWidth, setSideWidth] = useState(0);
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) =>
    setSideWidth((width) => Math.max(width, nativeEvent.layout.width));

  return (
    <View
      style={[
        styles.header,
        { paddingHorizontal: sideWidth + spacing.l, borderColor: theme.borderDivide },
      ]}
    >
      {IconLeft && (
        <View onLayout={makeRoom} style={[styles.corner, styles.left]}>
          <IconLeft />
        </View>
      )}
      <Text
        {...(title ? titleRole : undefined)}
        style={[styles.title, { color: theme.textPrimary }]}
      >
        {title}
      </Text>
      {subtitle ? (
        <Text
          {...(title ? undefined : titleRole)}
          style={[styles.subtitle, { color: theme.textSecondary }]}
        >
          {subtitle}
        </Text>
      ) : null}
      {(withCloseButton || IconRight) && (
        <View onLayout={makeRoom} style={[styles.corner, styles.right]}>
          {IconRight && <IconRight />}
          {withCloseButton && (
            <View style={[styles.closeButton, Boolean(closeButtonText) && styles.closeText]}>
              {closeButtonText ? (
                <ZNKButton
                  variant={ZNKButton.VARIANT.TEXT_BLACK}
                  smartKey={closeButtonText}
                  onPress={onClose}
                />
              ) : (
                <ZNKTouchableWrapper
                  testID="close_button_wrapper"
                  accessibilityLabel={spokenLabel('close')}
                  onPress={onClose}
                >
                  <CloseIcon width={24} height={24} accentColor={theme.darkSecondary} />
                </ZNKTouchableWrapper>
              )}
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: spacing.xxs,
    borderBottomWidth: border.width.thin,
  },
  title: { ...typography.title2, ...typography.weightMedium, textAlign: 'center' },
  subtitle: { ...typography.uiTiny, textAlign: 'center' },
  corner: { position: 'absolute', top: spacing.xs, zIndex: 1 },
  left: { left: spacing.m },
  right: { right: spacing.m, flexDirection: 'row' },
  closeButton: { marginLeft: spacing.m },
  closeText: { marginTop: -spacing.xs },
});
