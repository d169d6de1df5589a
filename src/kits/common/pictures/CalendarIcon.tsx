import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const CalendarIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M4 6h16v14H4zM4 11h16M8 3v5M16 3v5" />
);
