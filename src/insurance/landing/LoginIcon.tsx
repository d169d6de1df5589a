import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

export const LoginIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M12 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM4 20c0-3.5 3.5-5 8-5s8 1.5 8 5" />
);
