/*
 * Puts together the start page of the article feed: a fixed choice of highlights, the newest
 * articles and a few videos. Both article lists are cut to the limits of the request and then
 * summarised, while the videos come whole.
 */
import { dayFromToday, sample } from '@host/sample';
import type { HomepageArticleFeed } from '@/user/explore/article/articleFeed';
import type { SavedItems } from '../../../../bookmark/savedItems';
import { summarise } from '../../../articleSummaries';
import { articles } from '../../../articles';

interface Homepage {
  data: { limitHighlightedArticle: number; limitRecentArticle: number };
  answer: HomepageArticleFeed;
}

const thumbnailOf = (videoId: string) => `https://img.youtube.com/vi/${videoId}/hqdefault.jpg`;

/**
 * The days step back by a week from two days ago: places 0, 1 and 2 give -2, -9 and -16. They are
 * worked out once, when the module loads.
 */
const videos = [
  ['temple', 'A morning at the temple, before the gates open', 'Quorvanta Stories'],
  ['bay', 'One day on the water: three bays, two lunches and a turtle', 'Slow Boats'],
  ['city', 'The city after midnight', 'Quorvanta Stories'],
].map(([videoId, title, channelTitle], index) => ({
  videoId,
  thumbnailsUrl: thumbnailOf(videoId),
  title,
  channelTitle,
  publishedAt: dayFromToday(-7 * index - 2),
}));

export default sample<Homepage, SavedItems>(({ data, ...life }) => {
  const chosen = ['2301', '2201', '2402', '2101', '2302', '2601'];
  // The highlights follow the order of the articles, not that of the chosen ids, so a small limit
  // keeps those that stand first among the articles.
  const highlights = articles.filter(({ id }) => chosen.includes(id));
  // Sorts a copy, because other answers rely on the order of the shared array. Dates are compared
  // as text, which works only if they are written year first and with equal lengths.
  const newest = articles.toSorted((a, b) => b.published.localeCompare(a.published));
  return {
    highlightedArticle: summarise(highlights.slice(0, data.limitHighlightedArticle), life),
    recentArticleSection: summarise(newest.slice(0, data.limitRecentArticle), life),
    recentVideos: videos,
  };
});
