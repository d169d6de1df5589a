import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { R, ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';

interface PermissionExplanationDialogProps extends ComponentProps<typeof ZNKModal> {
  visibility: boolean;
  titleText?: string;
  descriptionText?: string;
  primaryButtonText?: string;
  onPrimaryButtonPress: () => void;
  /** Without a text there is only the primary button. */
  secondaryButtonText?: string;
  onSecondaryButtonPress: () => void;
}

/** Tells why a permission is needed that the phone no longer asks for. */
export function PermissionExplanationDialog({
  visibility,
  titleText,
  descriptionText,
  primaryButtonText,
  onPrimaryButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  ...modalProps
}: PermissionExplanationDialogProps) {
  return (
    <ZNKModal
      isVisible={visibility}
      style={styles.modal}
      backdropColor={R.color.overlay}
      backdropOpacity={R.opacity.translucent()}
      animationIn="bounceIn"
      animationOut="bounceOut"
      hideOnBack
      {...modalProps}
    >
      <ZNKPopup title={titleText}>
        <ZNKText>{descriptionText}</ZNKText>
        <ZNKButton
          style={styles.button}
          buttonStyle={R.style.buttonPrimary}
          text={primaryButtonText}
          onPress={onPrimaryButtonPress}
        />
        {secondaryButtonText ? (
          <ZNKButton
            style={styles.button}
            buttonStyle={R.style.buttonSecondary}
            text={secondaryButtonText}
            onPress={onSecondaryButtonPress}
          />
        ) : null}
      </ZNKPopup>
    </ZNKModal>
  );
}

const styles = StyleSheet.create({
  modal: { alignItems: 'center', justifyContent: 'center' },
  button: { marginTop: R.spacing.m },
});
