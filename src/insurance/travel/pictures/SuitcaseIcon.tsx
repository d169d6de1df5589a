import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const SuitcaseIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M4 8h16v12H4zM9 8V4h6v4M8.5 8v12M15.5 8v12" />
);
