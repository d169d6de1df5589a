/*
 * Takes one topic out of the customer's interests and reports success even if it wasn't among
 * them.
 */
import { sample } from '@host/sample';
import { type Interests, readInterests } from '../../../exploreInterests';

interface InterestChange {
  data: { topicId: string };
  answer: { status: string };
}

export default sample<InterestChange, Interests>(({ data: { topicId }, customer, memory }) => {
  const interests = readInterests(memory, customer);
  // Filtering makes a new array, so the one that readInterests returned is left untouched.
  memory.interests = interests.filter((id) => id !== topicId);
  return { status: 'SUCCESS' };
});
