/*
 * Suggests destinations and articles for a keyword while it is being typed, in one list whose
 * entries are told apart by their type.
 */
import { sample } from '@host/sample';
import type { SearchSuggestion } from '@/user/explore/article/articleFeed';
import { findDestinations } from '../../../articleDestinations';
import { findArticles } from '../../../articleSummaries';

interface AutoSuggest {
  data: { keyword: string; limit: number };
  answer: { suggestions: SearchSuggestion[] };
}

export default sample<AutoSuggest>(({ data: { keyword, limit } }) => {
  // A blank keyword ends here, before either search runs.
  if (!keyword.trim()) return { suggestions: [] };
  const places = findDestinations(keyword).map(({ name }) => ({
    type: 'DESTINATION',
    label: name,
  }));
  const stories = findArticles(keyword).map(({ title, link, image, author, published }) => ({
    type: 'ARTICLE',
    label: title,
    url: link,
    extras: { image, authorName: author.name, publishedDate: published },
  }));
  // Destinations come first but take three places at most, which leaves room for articles. With a
  // limit of 5 and four destinations found, three of them and up to two articles remain.
  return { suggestions: [...places.slice(0, 3), ...stories].slice(0, limit) };
});
