import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const CallIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M7 3.5H4.5A1.5 1.5 0 0 0 3 5c0 8.8 7.2 16 16 16a1.5 1.5 0 0 0 1.5-1.5V17l-5-2-2.2 2.2A14 14 0 0 1 6.8 10.7L9 8.5z"
  />
);
