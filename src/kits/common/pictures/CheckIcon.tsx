import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const CheckIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M5 12.5l4.5 4.5L19 7.5" />
);
