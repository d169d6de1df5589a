import type { FileToUpload } from './toFormPart';

/** A browser would send the record as "[object Object]", so it needs the file itself. */
export async function toFormPart(part: string | FileToUpload): Promise<string | Blob> {
  if (typeof part === 'string') return part;
  const { uri, type, name } = part;
  const content = await fetch(uri);
  return new File([await content.blob()], name, { type });
}
