/*
 * Draws a car from the front through LineIcon, its two lamps as tiny strokes.
 */
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const CarIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M5 11l2-5h10l2 5M4 11h16l1 2v5H3v-5zM6 18v2M18 18v2M7 14.5h.01M17 14.5h.01"
  />
);
