import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** The National Monument in Jakarta. */
export const MonasIcon = (props: PictureProps) => (
  <LineIcon
    {...props}
    path="M12 2.5c-1.5 1.5-1.5 2.5 0 3.5 1.5-1 1.5-2 0-3.5zM10 8h4M11 8l-.5 8M13 8l.5 8M6 14c1 1.5 2.5 2 4.5 2h3c2 0 3.5-.5 4.5-2M8 20.5l2.5-4.5M16 20.5L13.5 16M4 20.5h16"
  />
);
