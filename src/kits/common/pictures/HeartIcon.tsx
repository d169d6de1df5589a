import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

/** Filled when somebody loves something. */
export const HeartIcon = (props: PictureProps & { isFilled?: boolean }) => (
  <LineIcon {...props} path="M12 20.5l-7.8-7.7a5 5 0 0 1 7-7.1l.8.8.8-.8a5 5 0 0 1 7 7.1z" />
);
