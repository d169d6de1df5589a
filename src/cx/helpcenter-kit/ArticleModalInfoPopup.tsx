import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ArticleModalInfoPopupProps extends ComponentProps<typeof ZNKModal> {
  visibility: boolean;
  titleText: string;
  descriptionText: string;
  primaryButtonText: string;
  onPrimaryButtonPress: () => void;
}

/** Tells something that takes one button to answer. What else it is given goes to its modal. */
export function ArticleModalInfoPopup({
  visibility,
  titleText,
  descriptionText,
  primaryButtonText,
  onPrimaryButtonPress,
  ...modalProps
}: ArticleModalInfoPopupProps) {
  return (
    <ZNKModal
      isVisible={visibility}
      style={styles.centre}
      backdropColor={appResources.color.overlay}
      backdropOpacity={0.5}
      animationIn="fadeIn"
      animationOut="fadeOut"
      {...modalProps}
    >
      <ZNKPopup title={titleText}>
        <ZNKText style={styles.description}>{descriptionText}</ZNKText>
        <ZNKButton
          variant="primary"
          text={primaryButtonText}
          onPress={() => onPrimaryButtonPress()}
        />
      </ZNKPopup>
    </ZNKModal>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  description: { marginBottom: appResources.spacing.xl },
});
