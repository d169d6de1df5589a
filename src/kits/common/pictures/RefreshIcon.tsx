import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const RefreshIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M19 9a7.5 7.5 0 1 0 .3 5.5M19.5 4v5h-5" />
);
