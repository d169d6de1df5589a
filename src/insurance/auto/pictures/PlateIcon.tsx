/*
 * Draws a number plate with rounded corners and a few marks on it through LineIcon.
 */
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const PlateIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 6h16a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1zM7 10v4M11 10v4M14 12h3"
  />
);
