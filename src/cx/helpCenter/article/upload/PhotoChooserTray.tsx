import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRESSED } from '@/cx/shared/cxConstants';
import { ZNKButton, ZNKLineDivider, ZNKModal } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

export type PhotoSource = (typeof PRESSED)[keyof typeof PRESSED];

interface PhotoChooserTrayProps {
  isVisible?: boolean;
  /** What the photo is for. */
  label: string;
  onClose: () => void;
  /** Called when the tray has gone: a phone opens nothing beside it. */
  onModalHide: (source: PhotoSource) => void;
}

/** Asks whether a photo comes from the camera or the gallery. */
export function PhotoChooserTray({
  isVisible = false,
  label,
  onClose,
  onModalHide,
}: PhotoChooserTrayProps) {
  const chosen = useRef<PhotoSource>(PRESSED.CANCEL);
  const choose = (source: PhotoSource) => () => {
    chosen.current = source;
    onClose();
  };
  const cancel = choose(PRESSED.CANCEL);
  const drawButton = (text: TextKey, onPress: () => void) => (
    <ZNKButton variant={ZNKButton.VARIANT.TEXT} text={getText(text)} onPress={onPress} />
  );
  return (
    <ZNKModal
      isVisible={isVisible}
      accessibilityLabel={label}
      onBackButtonPress={cancel}
      onBackdropPress={cancel}
      onModalHide={() => onModalHide(chosen.current)}
      style={styles.tray}
    >
      <View style={styles.card}>
        {drawButton('cx_helpcenter_camera_button', choose(PRESSED.CAMERA))}
        <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
        {drawButton('cx_helpcenter_gallery_button', choose(PRESSED.GALLERY))}
      </View>
      <View style={styles.card}>{drawButton('cx_helpcenter_cancel_button', cancel)}</View>
    </ZNKModal>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  tray: {
    justifyContent: 'flex-end',
    gap: spacing.xs,
    margin: 0,
    padding: spacing.xs,
    paddingBottom: spacing.xs + ZNKUtil.getBottomInsetHeight(),
  },
  card: {
    alignSelf: 'stretch',
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
});
