/*
 * Hands the slug to describeProduct and answers with whatever that returns, unchanged.
 */
import { sample } from '@host/sample';
import type { ProductAnchors } from '@/cx/helpCenter/product/productQueries';
import { describeProduct } from '../../helpTopics';

export default sample<{ data: { slug: string }; answer: ProductAnchors }>(({ data }) =>
  describeProduct(data.slug),
);
