/*
 * Answers the hashtags that occur among the top posts of a place, each with a link.
 */
import { sample } from '@host/sample';
import type { HashtagsByTopicResponse } from '@/mono/explore/geoDiscoveryApi';
import { findTopic, hashtags, linkToHashtag, type TopicRequest } from '../../../exploreTopics';

interface ByTopic {
  data: TopicRequest;
  answer: HashtagsByTopicResponse;
}

/**
 * A hashtag stays if at least one top post has its id as topic. The label drops the first
 * character of the title, so titles have to begin with the sign. An unknown place gives undefined.
 */
export default sample<ByTopic>(({ data }) => {
  const place = findTopic(data);
  return (
    place && {
      hashtags: hashtags
        .filter(({ id }) => place.listPosts('top').some(({ topic }) => topic === id))
        .map(({ id, title }) => ({ label: title.slice(1), deeplink: linkToHashtag(id) })),
    }
  );
});
