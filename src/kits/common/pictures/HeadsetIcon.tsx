import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const HeadsetIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 14v-2a8 8 0 0 1 16 0v2M4 14h3v5H5a1 1 0 0 1-1-1v-4zM20 14h-3v5h2a1 1 0 0 0 1-1v-4zM19 19a3 3 0 0 1-3 3h-3"
  />
);
