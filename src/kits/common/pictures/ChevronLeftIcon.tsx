import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ChevronLeftIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M15 6l-6 6 6 6" />
);
