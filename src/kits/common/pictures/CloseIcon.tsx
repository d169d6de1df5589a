import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const CloseIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M6 6l12 12M18 6L6 18" />
);
