import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const SeatIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M7 12V5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v7M4 11v6h16v-6M7 17v4M17 17v4" />
);
