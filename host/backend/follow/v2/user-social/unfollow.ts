/*
 * Confirms for any username; whether the user was followed before is not checked.
 */
import { sample } from '@host/sample';
import type { FollowResult } from '@/mono/explore/exploreFeedApi';

interface Unfollow {
  data: { username: string };
  answer: FollowResult;
}

export default sample<Unfollow>(({ data: { username } }) => ({
  status: 'SUCCESS',
  message: `You no longer follow ${username}.`,
}));
