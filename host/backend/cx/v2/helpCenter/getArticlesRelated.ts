/*
 * Answers with what is read under the name of the product type, unchanged.
 */
import { sample } from '@host/sample';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';

interface RelatedArticles {
  data: { productType: string };
  answer: { results?: FaqArticle[] };
}

export default sample<RelatedArticles>(({ data, read }) => read(data.productType));
