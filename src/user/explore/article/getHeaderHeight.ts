import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

/** How high the picture above an article is. Without a height that says something it is a square. */
export const getHeaderHeight = ({ headerHeight = 50 }: ArticlePageData): number =>
  (Number(headerHeight) / 100) * ZNKUtil.getScreenHeight() || ZNKUtil.getScreenWidth();
