import { DEEPLINK_HELPCENTER, ROUTE_HELPCENTER_ARTICLE_DETAIL } from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';

/** An article's place in the help center, which its slug holds as "product+anchor+…+article". */
export function getArticleParams(slug: string) {
  const [product, anchor, category, subCategory, article] = slug.split('+');
  const path = [product, anchor, category, subCategory, article].join('/');
  const deepLinkURL = `${DEEPLINK_HELPCENTER}/${path}`;
  return { product, anchor, category, subCategory, article, deepLinkURL };
}

/** Opens an article above all that is open: below it there may be a form that somebody has begun. */
export const openArticle = (
  navigation: CompatNavigation,
  slug: string,
  params = getArticleParams(slug),
): void => navigation.push(ROUTE_HELPCENTER_ARTICLE_DETAIL, params);
