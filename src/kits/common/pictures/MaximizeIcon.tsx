import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const MaximizeIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M14 4h6v6M10 20H4v-6M20 4l-7 7M4 20l7-7" />
);
