import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';
import type { PickedImage } from '@/platform/photoPicker';
import { getRandomString } from '@/shared/forms/bookingFormUtils';

/** A photo of the answer: on the phone, at the backend, or both. */
export interface UploadItem {
  id: string;
  photoResult?: PickedImage;
  /** Missing until the photo has arrived. */
  photo?: UploadedPhoto;
}

export const createUploadItem = (source: Omit<UploadItem, 'id'>): UploadItem => ({
  id: getRandomString(),
  ...source,
});
