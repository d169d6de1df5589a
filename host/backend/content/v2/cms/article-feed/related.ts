/*
 * Suggests up to four other articles of the category that the reader is in, in the order in which
 * the articles are kept, each with its bookmark state.
 */
import { sample } from '@host/sample';
import type { RelatedArticleSection } from '@/user/explore/article/articleDetail';
import { bookmarkIdOf, isSaved, type SavedItems } from '../../../../bookmark/savedItems';
import { articles } from '../../../articles';

interface Related {
  data: { articleId: string };
  answer: { articleSection: RelatedArticleSection };
}

/** The next ones of the same category. */
export default sample<Related, SavedItems>(({ data, ...life }) => {
  const read = articles.find(({ id }) => id === data.articleId);
  // For an unknown id there is no category to compare with, so no article that has one matches and
  // the list is empty. The article being read is dropped before the cut to four, so it never takes
  // up a place.
  const others = articles.filter(
    ({ id, category }) => id !== read?.id && category === read?.category,
  );
  // The index counts within the suggestions, so it is whichever article comes third that lacks an
  // author. A bookmark id is given only for saved articles.
  return {
    articleSection: {
      title: 'More stories for you',
      items: others.slice(0, 4).map(({ id, link, title, image, author, place }, index) => ({
        id,
        link,
        attributes: {
          id,
          title,
          image,
          // Not every article tells who wrote it.
          ...(index !== 2 && { authorName: author.name, authorImage: author.picture }),
          bottomText: place,
          isBookmarked: isSaved(id, life),
          bookmarkId: isSaved(id, life) ? bookmarkIdOf(id) : undefined,
        },
      })),
    },
  };
});
