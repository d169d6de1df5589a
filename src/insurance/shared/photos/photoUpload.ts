import type { PickedImage } from '@/platform/photoPicker';
import { demandContent } from '@/shared/queries/noContent';
import type { AppServiceBase } from '@/shared/services/AppServiceBase';
import { toPhotoFile } from '@/shared/services/toPhotoFile';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** What the backend keeps of a photo. Its record goes back whole, with whatever else it holds. */
export interface UploadedPhoto {
  url?: string;
  path?: string;
  type?: string;
}

/** Sends a photo, as an action of the store. `about` says what it is for; the progress is told in per cent. */
const photoUpload =
  <About extends object>(type: string, path: string) =>
  (photo: PickedImage, about: About, onProgress: (percentage: number) => void) =>
  async (dispatch: AppDispatch): Promise<UploadedPhoto> => {
    const { result } = await dispatch({
      type,
      fetch: ({ insuranceService }) =>
        (insuranceService as AppServiceBase).uploadFile<{ photo?: UploadedPhoto }>(
          'POST',
          path,
          { 'data.uploadPhoto.imageData': toPhotoFile(photo) },
          { uploadPhoto: about },
          ({ loaded, total }) => total && onProgress(Math.round((100 * loaded) / total)),
          undefined,
          undefined,
          ['photo'],
        ),
    });
    return demandContent(result.data?.photo);
  };

/** The answer to a question of a form, which the id names. */
export const uploadComponentPhoto = photoUpload<{ id: string }>(
  'REUSABLE_COMPONENT_UPLOAD_PHOTO',
  '/v2/component/uploadPhoto',
);

/** A photo that a booking needs: of a car, or of a document. */
export const uploadImage = photoUpload<{ type: string }>('UPLOAD_PHOTO', '/v2/uploadPhotos');
