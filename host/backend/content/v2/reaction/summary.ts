import { sample } from '@host/sample';
import type { LikeStatus } from '@/user/explore/article/articleDetail';
import { getLikedIds, type LikeMemory, type LikeRequest } from '../../likes';

/** Every article has a few friends; this one is too new. */
const countOthers = (id: string) => (id === '2102' ? 0 : (Number(id) % 100) + 23);

export default sample<{ data: LikeRequest; answer: LikeStatus }, LikeMemory>(({ data, memory }) => {
  const hadReacted = getLikedIds(memory).includes(data.contentId);
  const count = countOthers(data.contentId) + Number(hadReacted);
  return { status: 'SUCCESS', summary: { count: String(count), hadReacted } };
});
