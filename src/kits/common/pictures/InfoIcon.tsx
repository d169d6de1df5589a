import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const InfoIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 11.5v4.5M12 8h.01" />
);
