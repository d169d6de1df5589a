/*
 * Draws the outline of a price tag through LineIcon, whatever path props hold.
 */
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const BrandIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M3 4h8l10 10-7 7L3 11zM7.5 8.5h.01" />
);
