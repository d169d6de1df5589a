/*
 * Answers one page of the explore posts as stories, each reduced to a title, a picture and a link
 * made from its id.
 */
import { pageOf, sample } from '@host/sample';
import { explorePosts } from '../../explorePosts';

interface StoryFeed {
  data: { page: number; limit: number };
  answer: {
    items: { id: string; title?: string; ratio?: string; thumbnail?: string; deeplink: string }[];
    endOfItems: boolean;
    title: string;
    subtitle: string;
  };
}

/**
 * The end is worked out from pages that count from 1. With 25 posts and a limit of 10, page 2
 * reaches 20 and more follow, while page 3 reaches 30 and is the last.
 */
export default sample<StoryFeed>(({ data: { page, limit } }) => ({
  title: 'Stories from the road',
  subtitle: 'Told by travellers, and by us',
  items: pageOf(explorePosts, page, limit).map(({ id, title, mediaRatio, media }) => ({
    id,
    title,
    ratio: mediaRatio,
    thumbnail: media?.thumbnail,
    deeplink: `quorvanta://user/story/${id}`,
  })),
  endOfItems: page * limit >= explorePosts.length,
}));
