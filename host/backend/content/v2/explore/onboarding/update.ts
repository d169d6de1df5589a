/*
 * Stores the topics chosen at the start as the customer's interests. They replace the earlier ones
 * and are not added to them.
 */
import { sample } from '@host/sample';
import type { Interests } from '../../../exploreInterests';

interface OnboardingUpdate {
  data: { topics: string[] };
  answer: { status: string };
}

export default sample<OnboardingUpdate, Interests>(({ data: { topics }, memory }) => {
  memory.interests = topics;
  return { status: 'SUCCESS' };
});
