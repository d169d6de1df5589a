import { sample } from '@host/sample';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';

interface UploadPhotos {
  data: { uploadPhoto: { type: string } };
  answer: { photo: UploadedPhoto };
}

/** The second photo of an unlucky customer arrives only when it is sent again. */
export default sample<UploadPhotos>(({ data, files: [file], times, customer }) =>
  customer === 'lost-photo' && times === 1
    ? 500
    : { photo: { type: data.uploadPhoto.type, url: `/host/pictures/${file?.name}` } },
);
