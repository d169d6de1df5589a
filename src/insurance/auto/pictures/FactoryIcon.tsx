/*
 * Draws a factory with a jagged roof through LineIcon, its windows as dots.
 */
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const FactoryIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M3 20V11l6 4v-4l6 4V4h5v16zM7.5 17h.01M12 17h.01M16.5 17h.01" />
);
