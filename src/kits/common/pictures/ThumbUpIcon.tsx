import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ThumbUpIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M7 11v9H4v-9zM7 11l4-7a2.5 2.5 0 0 1 2.5 2.5V10H19a2 2 0 0 1 2 2.3l-1.1 6A2 2 0 0 1 17.9 20H7"
  />
);
