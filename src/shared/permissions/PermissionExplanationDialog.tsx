import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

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
      backdropColor={appResources.color.overlay}
      backdropOpacity={appResources.opacity.translucent()}
      animationIn="bounceIn"
      animationOut="bounceOut"
      hideOnBack
      {...modalProps}
    >
      <ZNKPopup title={titleText}>
        <ZNKText>{descriptionText}</ZNKText>
        <ZNKButton
          style={styles.button}
          buttonStyle={appResources.style.buttonPrimary}
          text={primaryButtonText}
          onPress={onPrimaryButtonPress}
        />
        {secondaryButtonText ? (
          <ZNKButton
            style={styles.button}
            buttonStyle={appResources.style.buttonSecondary}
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
  button: { marginTop: appResources.spacing.m },
});
