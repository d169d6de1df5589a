import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const HomeIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M3 11l9-8 9 8M5 9.5V20h14V9.5M10 20v-6h4v6" />
);
