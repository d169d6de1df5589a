import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** Stands for insurance. */
export const ShieldIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M12 3l7 3v5c0 4.5-3 8-7 10-4-2-7-5.5-7-10V6zM9 12l2 2 4-4" />
);
