import { DiscIcon } from './DiscIcon';
import type { PictureProps } from './PictureProps';

/** Empties a field. */
export const ClearIcon = (props: PictureProps) => (
  <DiscIcon {...props} path="M8.5 8.5l7 7M15.5 8.5l-7 7" />
);
