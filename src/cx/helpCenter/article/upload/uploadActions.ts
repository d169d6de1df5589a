import { FETCH_METHOD, POST_IMAGE, UPLOAD_IMAGE } from '@/cx/shared/cxConstants';
import type { AppServiceBase } from '@/shared/services/AppServiceBase';
import type { FileToUpload } from '@/shared/services/toFormPart';
import type { AppDispatch } from '@/shared/store/createAppStore';

interface ImageUpload {
  /** By the names under which they are sent. */
  images: Record<string, FileToUpload>;
  spec: { topic: string };
}

/** Sends pictures, and resolves with the id of the file: an empty text where the backend didn't take it. */
export const actionUploadImage =
  ({ images, spec }: ImageUpload) =>
  async (dispatch: AppDispatch): Promise<string> => {
    const { result } = await dispatch({
      type: UPLOAD_IMAGE,
      fetch: ({ helpCenterService }) =>
        (helpCenterService as AppServiceBase).uploadFile<{
          status?: string;
          fileId?: string;
        } | null>(FETCH_METHOD, POST_IMAGE, images, spec),
    });
    return result.data?.status === 'SUCCESS' ? (result.data.fileId ?? '') : '';
  };
