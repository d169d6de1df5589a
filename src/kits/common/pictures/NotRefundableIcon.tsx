import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** A coin, struck through. */
export const NotRefundableIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zM6 6l12 12" />
);
