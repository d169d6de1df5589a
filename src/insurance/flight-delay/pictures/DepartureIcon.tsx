import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A plane that leaves the ground. */
export const DepartureIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 20h16M3 9l2-.5 2.5 2 3.5-1L7 4.5 9 4l6.5 4 3-.8c1-.3 2.2 0 2.5 1s-.5 1.8-1.5 2.1L6.5 14z"
  />
);
