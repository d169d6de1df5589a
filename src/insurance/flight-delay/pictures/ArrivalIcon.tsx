import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A plane that comes down. */
export const ArrivalIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 20h16M4 3l2 .5 1 3 3.5 1L10 2l2 .5 4 6.5 3 .8c1 .3 1.9 1.1 1.6 2.1s-1.4 1.3-2.4 1L5 9.5z"
  />
);
