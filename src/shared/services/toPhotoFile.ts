import type { PickedImage } from '@/platform/photoPicker';
import type { FileToUpload } from './toFormPart';

/** A picked photo as a file for `uploadFile`. */
export const toPhotoFile = ({
  imageAbsolutePath,
  imageType,
  imageName,
}: PickedImage): FileToUpload => ({
  uri: imageAbsolutePath,
  type: imageType?.includes('image') ? imageType : `image/${imageType || 'jpeg'}`,
  name: imageName,
});
