import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { type UploadedPhoto, uploadImage } from '@/insurance/shared/photos/photoUpload';
import type { PickedImage } from '@/platform/photoPicker';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** By what they show, in the order in which they came first. One that is on its way, or failed, is empty. */
export type PhotosByType = Record<string, UploadedPhoto | undefined>;

export type UploadPhoto = (
  photo: PickedImage,
  onProgress: (percentage: number) => void,
) => Promise<void>;

/**
 * Holds what a page has uploaded. Photos are kept apart by group, which is the kind of document that the customer has
 * chosen, so that another choice loses none of them:
 *
 *     const photos = usePhotos({ PASSPORT: savedPhotos });
 *     <PhotoSlot photo={photos.of('PASSPORT').FRONT} upload={photos.uploadTo('PASSPORT', 'FRONT')} … />
 */
export function usePhotos(saved: Record<string, UploadedPhoto[] | undefined> = {}) {
  const dispatch = useDispatch<AppDispatch>();
  const [held, setHeld] = useState<Record<string, PhotosByType | undefined>>(() =>
    Object.fromEntries(
      Object.entries(saved).map(([group, photos = []]) => [
        group,
        Object.fromEntries(photos.map((photo) => [photo.type, photo])),
      ]),
    ),
  );
  /** The latest photo for each place. What comes of an earlier one doesn't count. */
  const latest = useRef(new Map<string, PickedImage>());

  const hold = (group: string, type: string, photo?: UploadedPhoto) =>
    setHeld((all) => ({ ...all, [group]: { ...all[group], [type]: photo } }));

  return {
    of: (group = ''): PhotosByType => held[group] ?? {},

    uploadTo:
      (group: string, type: string): UploadPhoto =>
      async (photo, onProgress) => {
        const place = JSON.stringify([group, type]);
        latest.current.set(place, photo);
        hold(group, type);
        const uploaded = await dispatch(uploadImage(photo, { type }, onProgress));
        if (latest.current.get(place) === photo) hold(group, type, uploaded);
      },
  };
}
