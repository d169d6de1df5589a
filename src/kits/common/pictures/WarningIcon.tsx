import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const WarningIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M12 4L3 19.5h18zM12 10v4M12 16.7h.01" />
);
