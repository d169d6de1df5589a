/*
 * Puts the frequent questions that listFrequentQuestions finds for the slug into an articles
 * field.
 */
import { sample } from '@host/sample';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { listFrequentQuestions } from '../../helpTopics';

export default sample<{ data: { slug: string }; answer: { articles: FaqArticle[] } }>(
  ({ data }) => ({ articles: listFrequentQuestions(data.slug) }),
);
