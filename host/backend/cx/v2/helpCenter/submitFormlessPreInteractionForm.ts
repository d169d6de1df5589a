/*
 * Builds the channel ID from times, so that 3 gives support-7103.
 */
import { sample } from '@host/sample';

export default sample<{ answer: { channelId: string } }>(({ times }) => ({
  channelId: `support-${7100 + times}`,
}));
