import { LineIcon } from './LineIcon';
import type { PictureProps } from './PictureProps';

export const InboxIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M3 13l3-8h12l3 8v6H3v-6zM3 13h5l1.5 3h5l1.5-3h5" />
);
