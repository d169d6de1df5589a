/*
 * Answers the recent posts of a topic, a stretch at a time, from the cursor onwards.
 */
import { sample } from '@host/sample';
import type { HashtagContentResponse } from '@/mono/explore/exploreDiscoveryApi';
import { continueList } from '../../../../explorePosts';
import { findTopic, type TopicRequest } from '../../../../exploreTopics';

interface Contents {
  data: TopicRequest & { cursor: string | null };
  answer: HashtagContentResponse;
}

export default sample<Contents>(({ data }) => {
  const topic = findTopic(data);
  if (!topic) return undefined;
  // Only the items get another name. The other fields that continueList returns pass into the
  // answer as they are.
  const { items, ...page } = continueList(topic.listPosts('recent'), data.cursor);
  return { discoveryItems: items, ...page };
});
