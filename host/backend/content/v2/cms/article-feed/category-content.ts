/*
 * Answers one page of a category's articles, narrowed to the wanted subcategories and summarised
 * with the customer's saved items in view.
 */
import { pageOf, sample } from '@host/sample';
import type { CategoryContent } from '@/user/explore/article/articleFeed';
import type { SavedItems } from '../../../../bookmark/savedItems';
import { articlesIn, summarise } from '../../../articleSummaries';

interface GetCategoryContent {
  data: { categorySlug: string; subcategorySlug: string[]; page: number; limit: number };
  answer: CategoryContent;
}

export default sample<GetCategoryContent, SavedItems>(({ data, ...life }) => {
  const { categorySlug, subcategorySlug, page, limit } = data;
  // No subcategories means no narrowing. The category may come in any case, but subcategories are
  // compared as they are written.
  const found = articlesIn(categorySlug.toLowerCase()).filter(
    ({ subcategory }) => subcategorySlug.length === 0 || subcategorySlug.includes(subcategory),
  );
  // The total is taken after the filter and before the paging, so it tells how many articles all
  // pages hold together.
  return { articles: summarise(pageOf(found, page, limit), life), total: found.length };
});
