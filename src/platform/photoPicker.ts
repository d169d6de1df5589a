import { hostModule } from './hostModules';
import type { PhotoPickerResult } from './modules/QVNPhotoPicker';
import { isAndroid, isiOS } from './operatingSystem';

export type { PhotoPickerResult, PickedImage } from './modules/QVNPhotoPicker';

export interface CameraOptions {
  imageDimensionLimit?: number;
  /** Understood on iOS only. */
  convertToJPG?: boolean;
}

export interface GalleryOptions extends CameraOptions {
  maxPhoto: number;
  /** Whether the gallery offers the camera too. Understood on iOS only. */
  cameraEnabled?: boolean;
}

const picker = () => hostModule('QVNPhotoPicker');

/** The host's gallery and camera, which answer with the picked photos as files on the phone. */
export const photoPicker = {
  get RESULT_TYPE() {
    const { PROMISE_RESULT_COMPLETE_TYPE, PROMISE_RESULT_CANCEL_TYPE } = picker();
    return { COMPLETE: PROMISE_RESULT_COMPLETE_TYPE, CANCEL: PROMISE_RESULT_CANCEL_TYPE };
  },

  openGallery({
    maxPhoto,
    imageDimensionLimit = 0,
    cameraEnabled = false,
    convertToJPG = false,
  }: GalleryOptions): Promise<PhotoPickerResult> {
    return isAndroid()
      ? picker().openPhotoPicker(maxPhoto, imageDimensionLimit)
      : picker().openPhotoPicker(maxPhoto, cameraEnabled, imageDimensionLimit, convertToJPG);
  },

  openCamera({
    imageDimensionLimit = 0,
    convertToJPG = false,
  }: CameraOptions = {}): Promise<PhotoPickerResult> {
    return isAndroid()
      ? picker().openCamera(imageDimensionLimit)
      : picker().openCamera(imageDimensionLimit, convertToJPG);
  },

  /** Android's host clears its picked files by itself. */
  clean(): void {
    if (isiOS()) picker().clean();
  },

  cleanSingle(path: string): void {
    if (isiOS()) picker().cleanSingle(path);
  },
};
