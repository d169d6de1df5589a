import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const SearchIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M17 10.5a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0zM15.5 15.5L21 21" />
);
