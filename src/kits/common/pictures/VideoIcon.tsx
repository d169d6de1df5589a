import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** A film camera. */
export const VideoIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 6h10a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM16 11l6-3.5v9L16 13"
  />
);
