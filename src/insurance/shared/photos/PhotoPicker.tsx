import { type ReactNode, useEffect, useRef } from 'react';
import { getText } from '@/localisation/i18nFacade';
import {
  type GalleryOptions,
  type PhotoPickerResult,
  type PickedImage,
  photoPicker,
} from '@/platform/photoPicker';
import { safeAwait } from '@/platform/safeAwait';
import { useLatest } from '@/platform/useLatest';
import {
  PermissionRequester,
  type PermissionRequesterHandle,
} from '@/shared/permissions/PermissionRequester';

/** Of several presses in a row the last one counts. */
const PRESS_REST = 500;

/** Of all pickers: two buttons may stand side by side. */
let latestPress: ReturnType<typeof setTimeout> | undefined;

interface PhotoPickerProps extends Omit<GalleryOptions, 'maxPhoto'> {
  /** How many more photos can be taken. */
  room: number;
  /** Called in place of the pickers when there is no room. Without it they open all the same. */
  onFull?: () => void;
  onPick: (photos: PickedImage[]) => void;
  /** Draws what opens the pickers. */
  children: (open: { camera: () => void; gallery: () => void }) => ReactNode;
}

/**
 * Opens the phone's camera or its gallery, once the customer has allowed it:
 *
 *     <PhotoPicker room={1} onPick={([photo]) => upload(photo)}>
 *       {(open) => <ZNKButton smartKey="ins_add_on_add_photos_upload_from_camera" onPress={open.camera} />}
 *     </PhotoPicker>
 */
export function PhotoPicker({ room, onFull, onPick, children, ...options }: PhotoPickerProps) {
  const requester = useRef<PermissionRequesterHandle>(null);
  const latest = useLatest({ room, onFull, onPick });
  const press = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(press.current), []);

  const openWhenAllowed = (way: 'openCamera' | 'openGallery') => () => {
    clearTimeout(latestPress);
    latestPress = setTimeout(() => {
      const { room: roomNow, onFull: refuse } = latest.current;
      if (refuse && roomNow <= 0) refuse();
      else requester.current?.[way]();
    }, PRESS_REST);
    press.current = latestPress;
  };

  async function pick(picking: Promise<PhotoPickerResult>) {
    const [answer] = await safeAwait(picking);
    if (answer?.type !== photoPicker.RESULT_TYPE.COMPLETE) return;
    latest.current.onPick(answer.data.selectedImage);
  }

  return (
    <PermissionRequester
      ref={requester}
      onOpenCamera={() => pick(photoPicker.openCamera(options))}
      onOpenGallery={() =>
        pick(photoPicker.openGallery({ ...options, maxPhoto: latest.current.room }))
      }
      titleCameraPermission={getText('ins_form_photo_camera_access_permission_title')}
      descriptionCameraPermission={getText('ins_form_photo_camera_access_permission_description')}
      primaryButtonTextCamera={getText('ins_form_photo_camera_access_permission_accept_text')}
      secondaryButtonTextCamera={getText('ins_form_photo_camera_access_permission_deny_text')}
      titleGalleryPermission={getText('ins_form_photo_gallery_access_permission_title')}
      descriptionGalleryPermission={getText('ins_form_photo_gallery_access_permission_description')}
      primaryButtonTextGallery={getText('ins_form_photo_gallery_access_permission_accept_text')}
      secondaryButtonTextGallery={getText('ins_form_photo_gallery_access_permission_deny_text')}
    >
      {children({
        camera: openWhenAllowed('openCamera'),
        gallery: openWhenAllowed('openGallery'),
      })}
    </PermissionRequester>
  );
}
