import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const FurnitureIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M6 11V7a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v4M6 14v-1a2 2 0 0 0-3 0v5h18v-5a2 2 0 0 0-3 0v1zM5 18v2M19 18v2"
  />
);
