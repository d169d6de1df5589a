import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A passport with a stamp. */
export const VisaIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M6 3h12a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM12 7a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM9 17.5h6"
  />
);
