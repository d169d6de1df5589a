import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ClockIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0zM12 7v5l3 2" />
);
