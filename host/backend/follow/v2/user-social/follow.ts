/*
 * Confirms a follow with a message that names the user. Only closed.account gets the ERROR status,
 * inside an ordinary answer.
 */
import { sample } from '@host/sample';
import type { FollowResult } from '@/mono/explore/exploreFeedApi';

interface Follow {
  data: { username: string };
  answer: FollowResult;
}

export default sample<Follow>(({ data: { username } }) =>
  username === 'closed.account'
    ? { status: 'ERROR', message: 'This traveller can’t be followed any more.' }
    : { status: 'SUCCESS', message: `You follow ${username} now.` },
);
