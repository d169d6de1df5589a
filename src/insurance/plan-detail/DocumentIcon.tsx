import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A written page with its corner turned down. */
export const DocumentIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M14 3H6v18h12V7zM14 3v4h4M9 12h6M9 16h6" />
);
