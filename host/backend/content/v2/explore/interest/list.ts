/*
 * Lists the customer's interests with their titles and links, in the order of the hashtags and not
 * in that in which they were added.
 */
import { sample } from '@host/sample';
import type { InterestListResponse } from '@/mono/explore/exploreDiscoveryApi';
import { type Interests, readInterests } from '../../../exploreInterests';
import { hashtags, linkToHashtag } from '../../../exploreTopics';

interface InterestList {
  data: { cursor: string | null };
  answer: InterestListResponse;
}

export default sample<InterestList, Interests>(({ data: { cursor }, customer, memory }) => {
  const interests = readInterests(memory, customer);
  // The first request gets the whole list, and a request with a cursor gets an empty one. The end
  // shows by that empty page, as the next cursor is never null: three interests give '3', and none
  // give '0', which still counts as a cursor because it is text.
  return {
    pageDescription: 'Posts about these topics come first in your ‘For You’ feed.',
    nextCursor: `${interests.length}`,
    interestItems: cursor
      ? []
      : hashtags
          .filter(({ id }) => interests.includes(id))
          .map(({ id, title, subtitle }) => ({
            id,
            topicId: id,
            title,
            subtitle,
            deeplink: linkToHashtag(id),
          })),
  };
});
