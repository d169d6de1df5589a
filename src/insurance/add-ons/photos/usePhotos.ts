import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { type UploadedPhoto, uploadImage } from '@/insurance/shared/photos/photoUpload';
import type { PickedImage } from '@/platform/photoPicker';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** By what they show, in the order in which they came first. One that is on its way, or failed, is empty. */
type PhotosByType = Record<string, UploadedPhoto | undefined>;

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
 *
 * What is handed in without waiting for the slots is collected: `await photos.collect('PASSPORT')`.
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
  /** The same, for who has waited and was drawn before. */
  const latestHeld = useRef(held);
  /** The latest photo on its way to each place. What comes of an earlier one doesn't count. */
  const sending = useRef(new Map<string, { group: string; upload: Promise<void> }>());

  const hold = (group: string, type: string, photo?: UploadedPhoto) => {
    const all = latestHeld.current;
    latestHeld.current = { ...all, [group]: { ...all[group], [type]: photo } };
    setHeld(latestHeld.current);
  };

  const listSending = (group: string) =>
    [...sending.current.values()].flatMap((sent) => (sent.group === group ? [sent.upload] : []));

  const listHeld = (group: string) =>
    Object.values(latestHeld.current[group] ?? {}).filter((photo) => photo !== undefined);

  return {
    of: (group = ''): PhotosByType => held[group] ?? {},

    /** Whether a group has no photo, nor one on its way. */
    isEmpty: (group: string) => listHeld(group).length === 0 && listSending(group).length === 0,

    uploadTo:
      (group: string, type: string): UploadPhoto =>
      (photo, onProgress) => {
        const place = JSON.stringify([group, type]);
        const sent = { group, upload: Promise.resolve() };
        sending.current.set(place, sent);
        const isLatest = () => sending.current.get(place) === sent;
        const send = async () => {
          hold(group, type);
          try {
            const uploaded = await dispatch(uploadImage(photo, { type }, onProgress));
            if (isLatest()) hold(group, type, uploaded);
          } finally {
            if (isLatest()) sending.current.delete(place);
          }
        };
        sent.upload = send();
        return sent.upload;
      },

    /** The photos of a group, once all have arrived. Nothing when one fails meanwhile: its slot says so. */
    async collect(group: string): Promise<UploadedPhoto[] | undefined> {
      for (let uploads = listSending(group); uploads.length > 0; uploads = listSending(group)) {
        const results = await Promise.allSettled(uploads);
        if (results.some(({ status }) => status === 'rejected')) return undefined;
      }
      return listHeld(group);
    },
  };
}
