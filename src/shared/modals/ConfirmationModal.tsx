import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKModal, ZNKPopup } from '@/kits/znk';
import type { ZNKModalProps } from '@/kits/znk/overlays/ZNKModal';
import type { ZNKPopupProps } from '@/kits/znk/overlays/ZNKPopup';
import { appResources } from '@/kits/znk/theme/appResources';

interface ConfirmationModalProps extends ZNKModalProps, ZNKPopupProps {
  content?: ReactNode | (() => ReactNode);
  primaryButtonText: string;
  /** Without it there is no secondary button. */
  secondaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
  /** Shows that the answer is being worked on; no button can be pressed meanwhile. */
  loading?: boolean;
  buttonFlexDirection?: 'row' | 'column';
}

/** Asks the traveller to confirm something or, with its one button, to take note of it. */
export const ConfirmationModal = memo(function ConfirmationModal({
  isVisible = false,
  content,
  primaryButtonText,
  secondaryButtonText,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
  loading,
  buttonFlexDirection = 'row',
  ...rest
}: ConfirmationModalProps) {
  const buttonStyle = [styles.button, buttonFlexDirection === 'row' && styles.share];
  return (
    <ZNKModal isVisible={isVisible} {...rest}>
      <View pointerEvents="box-none" style={styles.frame}>
        <ZNKPopup width={null} minHeight={null} {...rest}>
          {typeof content === 'function' ? content() : content}
          <View style={[styles.buttons, { flexDirection: buttonFlexDirection }]}>
            {secondaryButtonText ? (
              <View style={buttonStyle}>
                <ZNKButton
                  smartKey="confirmation_modal_secondary_button"
                  text={secondaryButtonText}
                  buttonStyle={appResources.style.buttonSecondary}
                  loading={loading}
                  onPress={onSecondaryButtonPress}
                />
              </View>
            ) : null}
            <View style={buttonStyle}>
              <ZNKButton
                smartKey="confirmation_modal_primary_button"
                text={primaryButtonText}
                buttonStyle={appResources.style.buttonPrimary}
                loading={loading}
                onPress={onPrimaryButtonPress}
              />
            </View>
          </View>
        </ZNKPopup>
      </View>
    </ZNKModal>
  );
});

const styles = StyleSheet.create({
  /** Keeps the card in the middle of a window that is wider. */
  frame: { flexShrink: 1, width: '100%', maxWidth: 600, alignSelf: 'center' },
  buttons: { justifyContent: 'space-between', marginTop: appResources.spacing.m },
  button: { margin: appResources.spacing.xxs },
  share: { flex: 1 },
});
