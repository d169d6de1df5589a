import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

const person = 'M9 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM2 20c0-3 2.5-5 7-5s7 2 7 5';

/** A person with a plus beside, or with a tick once followed. */
export const FollowIcon = ({ isFollowed, ...picture }: PictureProps & { isFollowed: boolean }) => (
  <LineIcon {...picture} path={person + (isFollowed ? 'M16 9.5l2 2 4-4' : 'M19 6v6M16 9h6')} />
);
