/*
 * Answers the posts of the people whom a customer follows, and recommends others to follow. Who is
 * followed is a fixed list of names, the same for all but one customer, who follows nobody. The
 * recommendations don't depend on the customer or the cursor.
 */
import { sample } from '@host/sample';
import type { ExploreFeedResponse, RecommendedUser } from '@/mono/explore/exploreFeedApi';
import { continueList, explorePosts, picture } from '../../../explorePosts';

interface FollowingFeed {
  data: { cursor: string | null };
  answer: ExploreFeedResponse;
}

const badge = '/host/pictures/badge.png';

/**
 * The entries differ in what they leave out: 'hana' has no bioData, and only the first two have a
 * userIcon, so a reader must cope without either. The link is derived from the username at the
 * end, which keeps the two in step.
 */
const recommendedUsers: RecommendedUser[] = [
  {
    username: 'rizky.dives',
    bioData: 'Diving instructor on Nusa Penida. Mostly fish.',
    profilePicture: picture('bay'),
    userIcon: badge,
  },
  {
    username: 'mei_eats',
    bioData: 'One hawker stall a day since 2019',
    profilePicture: picture('lanterns'),
    userIcon: badge,
  },
  { username: 'trail.tom', bioData: 'Slow up, slower down', profilePicture: picture('volcano') },
  { username: 'hana', profilePicture: picture('temple') },
  {
    username: 'a.very.long.name.for.a.traveller',
    bioData: 'Night trains, early ferries, and the villages at the end of both of them',
    profilePicture: picture('city'),
  },
  {
    username: 'closed.account',
    bioData: 'Can’t be followed any more',
    profilePicture: picture('fuji'),
  },
].map((user) => ({ ...user, profileLink: `/user/${user.username}` }));

/** Nobody is followed by a customer who is new to explore. */
export default sample<FollowingFeed>(({ data: { cursor }, customer }) => {
  const isNew = customer === 'new-explorer';
  const followed = ['ayulestari', 'kenji_m', 'putri.wanders'];
  // A post without an author doesn't fail here but drops out, since its name can't be among those
  // followed.
  const posts = explorePosts.filter(({ author }) => followed.includes(author?.name ?? ''));
  // The empty list goes through continueList as well, so that a new customer's answer has the same
  // paging fields as the others.
  const { items, ...page } = continueList(isNew ? [] : posts, cursor);
  // The count is that of people and not of posts: 3, however many posts were found, or 0 for the
  // new customer.
  return {
    followingItems: items,
    ...page,
    followingCount: isNew ? 0 : followed.length,
    followingRecommendation: {
      title: 'People you may like',
      subtitle: 'They travel where you travel',
      expand: true,
      recommendedUsers,
    },
  };
});
