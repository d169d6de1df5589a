import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const BuildingIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M5 21V3h14v18zM9 7.5h.01M15 7.5h.01M9 12h.01M15 12h.01M10 21v-4h4v4" />
);
