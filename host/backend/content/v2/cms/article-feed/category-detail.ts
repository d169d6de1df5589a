/*
 * Answers the display name of a category and its subcategories as pairs of value and label.
 */
import { sample } from '@host/sample';
import type { CategoryDetail } from '@/user/explore/article/articleFeed';
import { articleCategories } from '../../../articleCategories';

interface GetCategoryDetail {
  data: { categorySlug: string };
  answer: CategoryDetail;
}

export default sample<GetCategoryDetail>(({ data }) => {
  const category = articleCategories.find(({ slug }) => slug === data.categorySlug.toLowerCase());
  // An unknown slug is no error here: the caller gets it back as the name, spelt as it was sent,
  // with an empty list.
  if (!category) return { categoryName: data.categorySlug, subcategoryList: [] };
  return {
    categoryName: category.name,
    subcategoryList: Object.entries(category.subcategories).map(([value, label]) => ({
      value,
      label,
    })),
  };
});
