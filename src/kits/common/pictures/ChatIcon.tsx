import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const ChatIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M4 5h16v11h-9l-4 4v-4H4zM8.5 10.5h.01M12 10.5h.01M15.5 10.5h.01" />
);
