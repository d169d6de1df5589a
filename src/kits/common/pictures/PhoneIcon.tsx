import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const PhoneIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M5 3h3.5l2 5-2.5 2a12 12 0 0 0 6 6l2-2.5 5 2V19a2 2 0 0 1-2 2A16 16 0 0 1 3 5a2 2 0 0 1 2-2z"
  />
);
