import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import { UPLOAD_STATUS } from '@/cx/shared/cxConstants';
import type { TextKey } from '@/localisation/i18nFacade';

/** How the upload of a field's photo stands. */
interface PhotoUpload {
  uploadStatus: (typeof UPLOAD_STATUS)[keyof typeof UPLOAD_STATUS];
  imageName: string;
  /** Where the phone keeps it. */
  imageUrl: string;
  /** Of a photo that has arrived, or failed to. */
  message?: TextKey;
}

export const NO_PHOTO: PhotoUpload = {
  uploadStatus: UPLOAD_STATUS.READY,
  imageName: '',
  imageUrl: '',
};

type Uploads = Record<string, PhotoUpload | undefined>;

const PhotoUploadsContext = createContext({
  uploads: {} as Uploads,
  setUpload(_id: string, _upload: PhotoUpload) {},
});

/** Remembers the photos of a page's fields, whose controls come and go with tabs and loading views. */
export function PhotoUploads({ children }: PropsWithChildren) {
  const [uploads, setUploads] = useState<Uploads>({});
  const context = useMemo(
    () => ({
      uploads,
      setUpload: (id: string, upload: PhotoUpload) =>
        setUploads((others) => ({ ...others, [id]: upload })),
    }),
    [uploads],
  );
  return <PhotoUploadsContext value={context}>{children}</PhotoUploadsContext>;
}

export function usePhotoUpload(id: string) {
  const { uploads, setUpload } = use(PhotoUploadsContext);
  return [uploads[id] ?? NO_PHOTO, (upload: PhotoUpload) => setUpload(id, upload)] as const;
}

/** Whether a photo is on its way, without which a form can't be sent. */
export const useIsUploading = () =>
  Object.values(use(PhotoUploadsContext).uploads).some(
    (upload) => upload?.uploadStatus === UPLOAD_STATUS.UPLOADING,
  );
