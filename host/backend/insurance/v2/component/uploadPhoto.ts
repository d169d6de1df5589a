import { sample } from '@host/sample';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';

interface UploadPhoto {
  answer: { photo: UploadedPhoto };
}

/** The second photo of an unlucky customer arrives only when it is sent again. */
export default sample<UploadPhoto>(({ files: [file], times, customer }) =>
  customer === 'lost-photo' && times === 1
    ? 500
    : { photo: { url: `/host/pictures/${file?.name}`, path: `claims/${times}/${file?.name}` } },
);
