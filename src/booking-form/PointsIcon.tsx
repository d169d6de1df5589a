import { DiscIcon } from '@/kits/common/pictures/DiscIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A coin with a star. */
export const PointsIcon = (props: PictureProps) => (
  <DiscIcon
    {...props}
    path="M12 7.5l1.4 3 3.3.4-2.4 2.3.6 3.3-2.9-1.6-2.9 1.6.6-3.3-2.4-2.3 3.3-.4z"
  />
);
