import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** A framed landscape, struck through. */
export const BrokenPictureIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M3 3l18 18M9 5h10a2 2 0 0 1 2 2v10M17 19H5a2 2 0 0 1-2-2V7M3 16l5-5 8 8M15 12l2-2 4 4"
  />
);
