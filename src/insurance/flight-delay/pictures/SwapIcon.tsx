import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** One arrow up, one down. */
export const SwapIcon = (props: PictureProps) => (
  <LineIcon {...props} path="M8 19V5M4 9l4-4 4 4M16 5v14M12 15l4 4 4-4" />
);
