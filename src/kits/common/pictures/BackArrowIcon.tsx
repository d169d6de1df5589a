import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const BackArrowIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M20 12H4M11 5l-7 7 7 7" />
);
