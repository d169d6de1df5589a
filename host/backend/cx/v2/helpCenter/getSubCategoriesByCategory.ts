/*
 * Answers with the category page that describeCategory returns for the slug, unchanged.
 */
import { sample } from '@host/sample';
import type { CategoryPageData } from '@/cx/helpCenter/category/categoryQuery';
import { describeCategory } from '../../helpTopics';

export default sample<{ data: { slug: string }; answer: CategoryPageData }>(({ data }) =>
  describeCategory(data.slug),
);
