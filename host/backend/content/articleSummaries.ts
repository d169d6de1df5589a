/*
 * Picks articles by category or by a searched text and turns them into the entries that lists
 * show. The two lookups return whole articles, and summarise then reshapes them without changing
 * their order. It also needs the customer and the memory of the request, since whether an article
 * is bookmarked depends on the reader.
 */
import type { OrvelArticleSummary } from '@/user/explore/article/articleFeed';
import type { SampleRequest } from '../../sample';
import { isSaved, type SavedItems } from '../bookmark/savedItems';
import { type Article, articles } from './articles';

type Life = Pick<SampleRequest<never, SavedItems>, 'customer' | 'memory'>;

/** Articles as lists tell of them. */
export const summarise = (some: Article[], life: Life): OrvelArticleSummary[] =>
  some.map(({ id, link, title, image, author, published }) => ({
    url: link,
    title,
    image,
    authorName: author.name,
    authorPicture: author.picture,
    publishedDate: published,
    isBookmarked: isSaved(id, life),
    shareDescription: `${title}: ${link.replace('quorvanta://', 'https://m.quorvanta.com/')}`,
  }));

/**
 * Compares the main category exactly, so "health" doesn't bring the articles of "tips" whose
 * subcategory is "health". An unknown slug gives an empty list.
 */
export const articlesIn = (category: string) =>
  articles.filter((article) => article.category === category);

/** The articles that hold a text, also as a part of a word. */
export function findArticles(keyword: string): Article[] {
  // An empty text is a part of every title, so a blank keyword returns all articles. The
  // subcategory isn't searched.
  const text = keyword.trim().toLowerCase();
  return articles.filter((article) =>
    [article.title, article.summary, article.place, article.category].some((part) =>
      part.toLowerCase().includes(text),
    ),
  );
}
