export interface PickedImage {
  imageAbsolutePath: string;
  /** A MIME type, or only its second half. A phone doesn't know that of every file. */
  imageType?: string | null;
  imageName: string;
}

export interface PhotoPickerResult {
  type: string | number;
  data: { selectedImage: PickedImage[] };
}

export interface QVNPhotoPicker {
  readonly PROMISE_RESULT_COMPLETE_TYPE: string | number;
  readonly PROMISE_RESULT_CANCEL_TYPE: string | number;
  /** iOS: how many, camera offered, limit, to JPEG. Android: how many, limit. */
  openPhotoPicker(maxPhoto: number, ...options: (number | boolean)[]): Promise<PhotoPickerResult>;
  /** The second argument is understood on iOS only. */
  openCamera(imageDimensionLimit: number, convertToJPG?: boolean): Promise<PhotoPickerResult>;
  clean(): void;
  cleanSingle(path: string): void;
}
