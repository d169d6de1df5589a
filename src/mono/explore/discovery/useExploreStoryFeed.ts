import { exploreRequest } from '../exploreRequest';
import { type FeedAnswer, usePagedFeed } from '../usePagedFeed';

export interface ExploreStoryItem {
  id: string;
  title?: string;
  /** Width to height of the picture, such as "3:4". */
  ratio?: string;
  thumbnail?: string;
  deeplink: string;
}

/** What the first answer says of the whole feed. */
export interface ExploreStoryFeedInfo {
  title?: string;
  subtitle?: string;
  merchandising?: {
    pagename?: string;
    storefront?: string;
    sectionsPerPage?: number;
    page?: number;
  };
}

interface ExploreStoryFeedResponse extends ExploreStoryFeedInfo {
  items?: ExploreStoryItem[];
  /** No story follows these. */
  endOfItems?: boolean;
}

const PAGE_SIZE = 10;

const fetchStories = exploreRequest<ExploreStoryFeedResponse, { page: number; limit: number }>(
  '/v2/media-story/explore-feed',
);

/** The backend counts the pages of stories, where other lists have a cursor. */
async function fetchPage(
  cursor: string | null,
): Promise<(ExploreStoryFeedResponse & FeedAnswer) | undefined> {
  const page = Number(cursor ?? 1);
  const answer = await fetchStories({ page, limit: PAGE_SIZE });
  return answer && { ...answer, nextCursor: answer.endOfItems ? null : `${page + 1}` };
}

/** Stories of travellers, ten at a time. */
export const useExploreStoryFeed = () =>
  usePagedFeed<ExploreStoryFeedResponse & FeedAnswer, ExploreStoryItem>({
    queryKey: ['explore-stories'],
    fetchPage: ({ cursor }) => fetchPage(cursor),
    getItems: ({ items }) => items,
  });
