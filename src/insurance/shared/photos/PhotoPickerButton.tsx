import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ZNKButton, ZNKSnackbarContainer } from '@/kits/znk';
import type { ButtonLook } from '@/kits/znk/controls/ZNKButton';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import type { CameraOptions, PickedImage } from '@/platform/photoPicker';
import { PhotoPicker } from './PhotoPicker';

interface PhotoPickerButtonProps extends CameraOptions {
  label: TextKey;
  /** Opens the camera in place of the gallery. */
  fromCamera?: boolean;
  /** How many photos its owner may hold. */
  maxPhoto?: number;
  /** Those that its owner holds. */
  value?: readonly PickedImage[];
  /** Gets them with the new ones at the end. */
  onChange: (photos: PickedImage[]) => void;
  cameraEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: Partial<ButtonLook>;
}

const SNACKBAR_TIME = 5000;

const tellOfLimit = () =>
  ZNKSnackbarContainer.show({
    variant: ZNKSnackbarContainer.VARIANT.ALERT,
    message: getText('ins_form_photo_max_photo_reached_error_snackbar'),
    actionText: getText('general_button_close'),
    position: isAndroid() ? 'bottom' : 'top',
    duration: SNACKBAR_TIME,
  });

/** A button that adds photos to those that its owner holds. */
export const PhotoPickerButton = ({
  label,
  fromCamera = false,
  maxPhoto = 5,
  value = [],
  onChange,
  cameraEnabled = true,
  style,
  buttonStyle,
  ...options
}: PhotoPickerButtonProps) => (
  <View style={style}>
    <PhotoPicker
      {...options}
      cameraEnabled={cameraEnabled}
      room={maxPhoto - value.length}
      onFull={fromCamera ? tellOfLimit : undefined}
      onPick={(photos) => onChange([...value, ...photos])}
    >
      {(open) => (
        <ZNKButton
          smartKey={label}
          buttonStyle={{
            ...appResources.style.buttonSecondary,
            textStyle: { ...appResources.typography.title3, textAlign: 'center' },
            ...buttonStyle,
          }}
          onPress={fromCamera ? open.camera : open.gallery}
        />
      )}
    </PhotoPicker>
  </View>
);
