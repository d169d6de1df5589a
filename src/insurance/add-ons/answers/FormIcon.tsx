import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const FormIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M6 3h12v18H6zM9 8h6M9 12h6M9 16h3" />
);
