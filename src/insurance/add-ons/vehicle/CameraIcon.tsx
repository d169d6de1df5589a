import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const CameraIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 8h3.5l1.5-3h6l1.5 3H20a1 1 0 0 1 1 1v9a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1zM12 10a3 3 0 1 0 0 6 3 3 0 0 0 0-6z"
  />
);
