import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const CopyIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M10 9h9a1 1 0 0 1 1 1v9a1 1 0 0 1-1 1h-9a1 1 0 0 1-1-1v-9a1 1 0 0 1 1-1zM15 5a1 1 0 0 0-1-1H5a1 1 0 0 0-1 1v9a1 1 0 0 0 1 1"
  />
);
