import { useExploreFeed } from '../useExploreFeed';
import { type TopicFiltersOptions, useTopicFilters } from './useTopicFilters';

type TopicFeedOptions = TopicFiltersOptions & Omit<Parameters<typeof useExploreFeed>[0], 'topics'>;

/** A tab whose posts can be narrowed to one topic. It gives the properties of the tab's list. */
export function useTopicFeed({ enabled = true, ...options }: TopicFeedOptions) {
  const { isReady, retryFilters, ...topics } = useTopicFilters(options);
  const feed = useExploreFeed({
    ...options,
    topics: topics.selectedFilters,
    enabled: enabled && isReady,
  });
  /** Topics that couldn't be read come with the posts, whichever way these are asked for again. */
  const withTopics =
    <Result>(load: () => Result) =>
    () => {
      retryFilters();
      return load();
    };
  return {
    ...topics,
    feed: { ...feed, refetch: withTopics(feed.refetch), retry: withTopics(feed.retry) },
  };
}
