import { sample } from '@host/sample';
import type { FaqArticle } from '@/cx/contactUs/data/contactUsData';
import { listFrequentQuestions } from '../../helpTopics';

export default sample<{ data: { slug: string }; answer: { articles: FaqArticle[] } }>(
  ({ data }) => ({ articles: listFrequentQuestions(data.slug) }),
);
