/*
 * Draws a motorcycle from the side through LineIcon, on two wheels of radius 3.
 */
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const MotorcycleIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M5 13a3 3 0 1 0 0 6 3 3 0 0 0 0-6zM19 13a3 3 0 1 0 0 6 3 3 0 0 0 0-6zM5 16l3-5h8M8 16h5l3-5M14 6h3l2 7"
  />
);
