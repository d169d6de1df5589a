/*
 * Answers the header of a topic and, if it can be an interest, whether the customer has added it.
 */
import { sample } from '@host/sample';
import type { HashtagHeaderInfo } from '@/mono/explore/exploreItems';
import { type Interests, readInterests } from '../../../../exploreInterests';
import { findTopic, type TopicRequest } from '../../../../exploreTopics';

interface HeaderInfo {
  data: TopicRequest;
  answer: HashtagHeaderInfo;
}

export default sample<HeaderInfo, Interests>(({ data, customer, memory }) => {
  const header = findTopic(data)?.header;
  // Without a topicId there is nothing to look up among the interests, so the header goes back
  // unchanged. An unknown topic ends here too, with undefined.
  if (!header?.topicId) return header;
  return { ...header, addedToInterest: readInterests(memory, customer).includes(header.topicId) };
});
