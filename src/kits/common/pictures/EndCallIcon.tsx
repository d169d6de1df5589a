import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const EndCallIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M3 14.5v-2C5.5 9.8 8.6 8.5 12 8.5s6.5 1.3 9 4v2a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-2a12 12 0 0 0-8 0v2a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1z"
  />
);
