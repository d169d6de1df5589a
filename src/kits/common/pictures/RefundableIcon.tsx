import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** A coin, and the way back. */
export const RefundableIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M4 4.5v5h5M4.6 9.5A8.5 8.5 0 1 1 4 15M12 8.5v7M14 9.8c-1.4-1-4-.7-4 .8 0 2 4 .8 4 2.8 0 1.5-2.6 1.8-4 .8"
  />
);
