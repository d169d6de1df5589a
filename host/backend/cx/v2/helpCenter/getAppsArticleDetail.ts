/*
 * Looks an article up by slug and language together; what findArticle returns is the answer,
 * unchanged.
 */
import { sample } from '@host/sample';
import type { HelpCenterArticleDetail } from '@/cx/helpCenter/article/articleActions';
import { findArticle } from '../../articles';

interface ArticleDetail {
  data: { slug: string; lang: string };
  answer: HelpCenterArticleDetail;
}

export default sample<ArticleDetail>(({ data }) => findArticle(data.slug, data.lang));
