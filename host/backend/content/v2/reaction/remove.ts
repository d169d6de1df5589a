import { sample } from '@host/sample';
import { getLikedIds, type LikeMemory, type LikeRequest } from '../../likes';

export default sample<{ data: LikeRequest; answer: { status: string } }, LikeMemory>(
  ({ data, memory }) => {
    memory.likedIds = getLikedIds(memory).filter((id) => id !== data.contentId);
    return { status: 'SUCCESS' };
  },
);
