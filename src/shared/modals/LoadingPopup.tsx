import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator, ZNKModal, ZNKText } from '@/kits/znk';
import type { ZNKModalProps } from '@/kits/znk/overlays/ZNKModal';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, spacing } = appResources;

interface LoadingPopupProps extends ZNKModalProps {
  visible: boolean;
  message?: string;
}

/** Keeps the traveller waiting while a form is sent. Only `visible` closes it. */
export function LoadingPopup({ visible, message: ownMessage, ...modal }: LoadingPopupProps) {
  const message = ownMessage || getText('general_loading_popup_message');
  return (
    <ZNKModal
      isVisible={visible}
      accessibilityLabel={message}
      animationIn="fadeIn"
      animationOut="fadeOut"
      {...modal}
    >
      <View style={styles.box}>
        <ZNKLoadingIndicator color={color.brandKarvelBlue} />
        <ZNKText variant="ui-small" style={styles.message}>
          {message}
        </ZNKText>
      </View>
    </ZNKModal>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: spacing.m,
    borderRadius: 4,
    overflow: 'hidden',
    alignItems: 'flex-start',
    backgroundColor: color.uiLightPrimary,
  },
  message: { marginTop: spacing.m, color: color.textPrimary },
});
