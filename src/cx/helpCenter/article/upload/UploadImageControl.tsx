import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PRESSED, UPLOAD_STATUS } from '@/cx/shared/cxConstants';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ZNKButton, ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isWeb } from '@/platform/operatingSystem';
import { type PhotoPickerResult, type PickedImage, photoPicker } from '@/platform/photoPicker';
import { safeAwait } from '@/platform/safeAwait';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import {
  PermissionRequester,
  type PermissionRequesterHandle,
} from '@/shared/permissions/PermissionRequester';
import type { ServiceError } from '@/shared/services/ServiceError';
import { toPhotoFile } from '@/shared/services/toPhotoFile';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { PhotoChooserTray, type PhotoSource } from './PhotoChooserTray';
import { NO_PHOTO, usePhotoUpload } from './PhotoUploads';
import { UploadStatusBox } from './UploadStatusBox';
import { actionUploadImage } from './uploadActions';

interface UploadImageControlProps {
  /** Tells the photo from those of the page's other fields. */
  uploadId: string;
  label: string;
  /** A "text" has an icon before it and is as wide as its form. */
  type?: 'button' | 'text';
  error?: string;
  /** Gets the id of the file, or an empty text when the photo is taken back. */
  onChange?: (fileId: string) => void;
}

/** Takes one photo, from the camera or the gallery, and sends it at once. */
export function UploadImageControl({
  uploadId,
  label,
  type = 'button',
  error,
  onChange,
}: UploadImageControlProps) {
  const dispatch = useDispatch<AppDispatch>();
  const [{ uploadStatus, imageName, imageUrl, message }, setUpload] = usePhotoUpload(uploadId);
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  const requester = useRef<PermissionRequesterHandle>(null);
  const place = useRef<View>(null);

  /** The pressed button is about to go, and in a browser the focus would leave the form with it. */
  const keepFocus = () => {
    if (isWeb()) place.current?.focus();
  };

  async function upload(photo: PickedImage) {
    const picture = { imageName: photo.imageName, imageUrl: photo.imageAbsolutePath };
    setUpload({ ...picture, uploadStatus: UPLOAD_STATUS.UPLOADING });
    const [fileId, failure] = await safeAwait<string, ServiceError>(
      dispatch(
        actionUploadImage({
          images: { 'data.fileUpload': toPhotoFile(photo) },
          spec: { topic: 'self_help' },
        }),
      ),
    );
    if (fileId) {
      setUpload({
        ...picture,
        uploadStatus: UPLOAD_STATUS.SUCCESS,
        message: 'cx_helpcenter_upload_completed',
      });
      onChange?.(fileId);
    } else {
      setUpload({
        ...picture,
        uploadStatus: UPLOAD_STATUS.ERROR,
        message: describeFailure(failure),
      });
    }
  }

  async function pick(picking: Promise<PhotoPickerResult>) {
    const [answer] = await safeAwait(picking);
    if (answer?.type !== photoPicker.RESULT_TYPE.COMPLETE) return;
    const [photo] = answer.data.selectedImage;
    if (photo) upload(photo);
  }

  function choose() {
    keepFocus();
    setIsChooserOpen(true);
  }

  function remove() {
    keepFocus();
    if (imageUrl) photoPicker.cleanSingle(imageUrl);
    setUpload(NO_PHOTO);
    onChange?.('');
    // The second tap of a double tap would meet the button that asks for a photo.
    noteChangeUnderFinger();
  }

  const isReady = uploadStatus === UPLOAD_STATUS.READY;

  function open(source: PhotoSource) {
    // A slow gallery lets somebody ask twice, and the first photo may be on its way.
    if (!isReady) return;
    if (source === PRESSED.CAMERA) requester.current?.openCamera();
    if (source === PRESSED.GALLERY) requester.current?.openGallery();
  }

  const isText = type === 'text';
  return (
    <PermissionRequester
      ref={requester}
      onOpenCamera={() => pick(photoPicker.openCamera())}
      onOpenGallery={() => pick(photoPicker.openGallery({ maxPhoto: 1, cameraEnabled: true }))}
      titleCameraPermission={getText('cx_helpcenter_camera_access_permission_title')}
      descriptionCameraPermission={getText('cx_helpcenter_camera_access_permission_description')}
      primaryButtonTextCamera={getText('cx_helpcenter_allow_button')}
      secondaryButtonTextCamera={getText('cx_helpcenter_back_button')}
      titleGalleryPermission={getText('cx_helpcenter_gallery_access_permission_title')}
      descriptionGalleryPermission={getText('cx_helpcenter_gallery_access_permission_description')}
      primaryButtonTextGallery={getText('cx_helpcenter_allow_button')}
      secondaryButtonTextGallery={getText('cx_helpcenter_back_button')}
    >
      <View ref={place} tabIndex={-1}>
        {isReady ? (
          <ZNKButton.IconStart
            variant={isText ? ZNKButton.VARIANT.TEXT : ZNKButton.VARIANT.PRIMARY}
            Icon={isText ? UploadIcon : undefined}
            text={label}
            style={isText && styles.wideButton}
            onPress={choose}
          />
        ) : (
          <View style={isText && styles.row}>
            {isText && <UploadIcon />}
            <View style={isText && styles.status}>
              {uploadStatus === UPLOAD_STATUS.UPLOADING ? (
                <ZNKLoadingIndicator style={styles.loading} />
              ) : (
                <UploadStatusBox
                  status={uploadStatus}
                  imageName={imageName}
                  message={message && getText(message)}
                  onRemovePhoto={remove}
                />
              )}
            </View>
          </View>
        )}
        {isReady && error ? (
          <ZNKText
            variant="ui-tiny"
            ink="alert"
            accessibilityLiveRegion="polite"
            style={styles.error}
          >
            {error}
          </ZNKText>
        ) : null}
      </View>
      <PhotoChooserTray
        isVisible={isChooserOpen}
        label={label}
        onClose={() => setIsChooserOpen(false)}
        onModalHide={open}
      />
    </PermissionRequester>
  );
}

const TOO_LARGE = 413;

function describeFailure(failure: ServiceError | null): TextKey {
  if (!failure) return 'cx_helpcenter_upload_error_general';
  const { code, response } = failure;
  if (response?.status === TOO_LARGE) return 'cx_helpcenter_upload_error_file_limit';
  return code === 'ECONNABORTED' || !response
    ? 'cx_helpcenter_upload_error_connection'
    : 'cx_helpcenter_upload_error_general';
}

/** An arrow out of a tray. */
const UploadIcon = () => (
  <View style={styles.icon}>
    <LineIcon
      width={24}
      height={24}
      accentColor={appResources.color.uiBluePrimary}
      path="M12 16V4M7 9l5-5 5 5M4 16v4h16v-4"
    />
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  icon: { flexShrink: 0 },
  wideButton: { justifyContent: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  status: { flex: 1 },
  loading: { alignSelf: 'center', marginVertical: spacing.xs },
  error: { marginTop: spacing.xxs },
});
