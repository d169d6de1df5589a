import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ThumbDownIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M7 13V4H4v9zM7 13l4 7a2.5 2.5 0 0 0 2.5-2.5V14H19a2 2 0 0 0 2-2.3l-1.1-6A2 2 0 0 0 17.9 4H7"
  />
);
