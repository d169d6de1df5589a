import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const PlaneIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M12 3a1.5 1.5 0 0 0-1.5 1.5V9L3 14v2l7.5-2.5V18L8 20v1l4-1 4 1v-1l-2.5-2v-4.5L21 16v-2l-7.5-5V4.5A1.5 1.5 0 0 0 12 3z"
  />
);
