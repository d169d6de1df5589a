import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPickerButton } from '@/insurance/shared/photos/PhotoPickerButton';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';
import { ZNKProgressBar, ZNKTouchableWrapper } from '@/kits/znk';
import type { ButtonLook } from '@/kits/znk/controls/ZNKButton';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { PickedImage } from '@/platform/photoPicker';
import { getRefusalText } from '@/shared/services/getRefusalText';
import { PhotoPreview } from './PhotoPreview';
import type { UploadPhoto } from './usePhotos';

interface PhotoSlotProps {
  /** What the photo is to show. */
  title?: string;
  /** As the backend keeps it. */
  photo?: UploadedPhoto;
  upload: UploadPhoto;
  allowPickFromGallery?: boolean;
  galleryButtonStyle?: Partial<ButtonLook>;
  /** Draws the photo. Until there is one, both are missing; then there may be nothing to draw. */
  drawPhoto: (photo: { uri?: string; name?: string }) => ReactElement | null;
}

interface Upload {
  picked: PickedImage;
  percentage: number;
  error?: string;
}

const pickerOptions = {
  maxPhoto: 1,
  cameraEnabled: true,
  imageDimensionLimit: 3072,
  convertToJPG: true,
} as const;

/** Takes one photo, and sends it at once. A press on it shows it large. */
export function PhotoSlot({
  title,
  photo,
  upload: send,
  allowPickFromGallery = true,
  galleryButtonStyle,
  drawPhoto,
}: PhotoSlotProps) {
  const [upload, setUpload] = useState<Upload>();
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  const latest = useRef<PickedImage>(undefined);

  const take = async ([picked]: PickedImage[]) => {
    if (!picked) return;
    latest.current = picked;
    setUpload({ picked, percentage: 0 });
    const change = (news: Partial<Upload>) => {
      if (latest.current === picked) setUpload((now) => now && { ...now, ...news });
    };
    try {
      await send(picked, (percentage) => change({ percentage }));
      change({ percentage: 100 });
    } catch (failure) {
      change({ error: getRefusalText(failure, 'ins_add_on_add_photos_upload_failed') });
    }
  };

  const uri = upload?.picked.imageAbsolutePath ?? photo?.url;
  const isDone = upload?.percentage === 100 && photo?.url;
  const drawn = drawPhoto({ uri, name: upload?.picked.imageName });
  const pickerButton = { ...pickerOptions, onChange: take, style: styles.button };
  return (
    <View style={styles.slot}>
      {drawn && (
        <ZNKTouchableWrapper
          isFeedbackEnabled={false}
          disabled={!uri}
          accessibilityLabel={title}
          onPress={() => setIsPreviewOpen(true)}
        >
          {drawn}
        </ZNKTouchableWrapper>
      )}
      {uri ? (
        <PhotoPreview
          isVisible={isPreviewOpen}
          title={title}
          uri={uri}
          onClose={() => setIsPreviewOpen(false)}
        />
      ) : null}
      {upload && (
        <ZNKProgressBar
          currentPercentage={upload.percentage}
          helperText={getText(
            isDone ? 'ins_add_on_add_photos_upload_completed' : 'ins_add_on_add_photos_uploading',
          )}
          errorText={upload.error}
        />
      )}
      <View style={styles.buttons}>
        {allowPickFromGallery && (
          <PhotoPickerButton
            {...pickerButton}
            label="ins_add_on_add_photos_upload_from_gallery"
            buttonStyle={galleryButtonStyle}
          />
        )}
        <PhotoPickerButton
          {...pickerButton}
          label="ins_add_on_add_photos_upload_from_camera"
          fromCamera
        />
      </View>
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  slot: { gap: spacing.s },
  buttons: { flexDirection: 'row', gap: spacing.s },
  button: { flex: 1 },
});
