import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ChevronRightIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M9 6l6 6-6 6" />
);
