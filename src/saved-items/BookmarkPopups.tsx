import { StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { ZNKButton, ZNKModal, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

const { border, color, spacing, style } = appResources;

interface BookmarkPopupProps {
  visibility: boolean;
  submit: () => void;
  /** Called by the button that says no, the back button and a press beside the popup. */
  dismiss: () => void;
}

/** Only members save. */
export const BookmarkLoginPopup = ({ submit, dismiss, visibility }: BookmarkPopupProps) => (
  <Popup
    visibility={visibility}
    title="user_bookmark_popup_not_logged_in_title"
    message="user_bookmark_popup_not_logged_in_message"
    secondary={{ text: 'user_bookmark_popup_not_logged_in_cancel', onPress: dismiss }}
    primary={{ text: 'user_bookmark_popup_not_logged_in_submit', onPress: submit }}
    onLeave={dismiss}
  />
);

export const BookmarkRemovePopup = ({ submit, dismiss, visibility }: BookmarkPopupProps) => (
  <Popup
    visibility={visibility}
    title="user_remove_bookmark_popup_title"
    message="user_remove_bookmark_popup_message"
    secondary={{ text: 'user_remove_bookmark_popup_cta', onPress: submit }}
    primary={{ text: 'user_remove_bookmark_popup_cancel', onPress: dismiss }}
    onLeave={dismiss}
  />
);

interface PopupButton {
  text: TextKey;
  onPress: () => void;
}

interface PopupProps {
  visibility: boolean;
  title: TextKey;
  message: TextKey;
  secondary: PopupButton;
  primary: PopupButton;
  onLeave: () => void;
}

function Popup({ visibility, onLeave, ...content }: PopupProps) {
  return (
    <ZNKModal
      isVisible={visibility}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropOpacity={0.5}
      style={styles.edgeToEdge}
      onBackButtonPress={onLeave}
      onBackdropPress={onLeave}
    >
      <PopupCard {...content} />
    </ZNKModal>
  );
}

function PopupCard({
  title,
  message,
  secondary,
  primary,
}: Omit<PopupProps, 'visibility' | 'onLeave'>) {
  const titleRole = useOverlayTitle();
  return (
    <View style={styles.card}>
      <ZNKText {...titleRole} variant="title-2" style={styles.title}>
        {getText(title)}
      </ZNKText>
      <ZNKText style={styles.message}>{getText(message)}</ZNKText>
      <ZNKButton
        buttonStyle={style.buttonSecondary}
        text={getText(secondary.text)}
        onPress={secondary.onPress}
        style={styles.upperButton}
      />
      <ZNKButton
        buttonStyle={style.buttonPrimary}
        text={getText(primary.text)}
        onPress={primary.onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { margin: 0 },
  card: {
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  title: { marginBottom: spacing.m, color: color.textPrimary },
  message: { marginBottom: spacing.l, color: color.textPrimary },
  upperButton: { marginBottom: spacing.xs },
});
