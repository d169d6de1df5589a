/** A file by its place on the phone, or in the browser's memory. */
export interface FileToUpload {
  uri: string;
  /** Its MIME type. */
  type: string;
  name: string;
}

/** A phone takes the record for the file and reads it while it sends the form. */
export const toFormPart = async (part: string | FileToUpload): Promise<string | Blob> =>
  part as string;
