import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const DeleteIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 6.5h16M9 6.5V4h6v2.5M6 6.5L7 20h10l1-13.5M10 10.5v5.5M14 10.5v5.5"
  />
);
