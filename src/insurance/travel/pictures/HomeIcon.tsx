import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const HomeIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M3 12l9-8 9 8M6 10v10h12V10M10 20v-6h4v6" />
);
