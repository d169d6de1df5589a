import type { ArticlePageData } from './ArticlePageData';
import type { ArticleEvent } from './ArticleTracker';

export const ARTICLE_TRACKING_NAME = 'user.contentArticle.frontEnd';

export const EVENT_LOAD_ARTICLE = 'LOAD_ARTICLE';

/** The trace that the host measures the loading of an article with. */
export const VACATION_CJP_ARTICLE_INIT = 'vacation_article_page_init';

type Article = ArticlePageData | undefined;
type Outcome = 'SUCCESS' | 'FAILED';

/** What every event tells of its article. Where none was loaded there is nothing to tell. */
function describe(article: Article) {
  if (!article) return {};
  const categories = JSON.stringify(article.subCategories);
  return {
    trackingName: ARTICLE_TRACKING_NAME,
    articleId: article.articleId,
    articleTitle: article.pageTitle,
    authorGroup: JSON.stringify(article.authorGroup),
    articleCategory: categories,
    articleAttribute: JSON.stringify(article.articleAttribute),
    layoutType: article.layoutType,
    contentType: article.contentType,
    articleType: article.articleType,
    categoryName: categories,
    articleUrl: article.shareLink,
    pageName: article.pageTitle,
    headerType: article.headerType,
  };
}

const articleEvent = (article: Article, eventName: string, fields?: object): ArticleEvent => ({
  ...describe(article),
  eventName,
  ...fields,
});

export const dataLoadArticle = (
  article: Article,
  entryPoint: string | undefined,
  result: Outcome,
) => articleEvent(article, EVENT_LOAD_ARTICLE, { entryPoint, result });

export const dataLoadSuggestedArticle = (article: Article, suggestedArticle: string) =>
  articleEvent(article, 'LOAD SUGGESTED ARTICLE', { suggestedArticle });

export const dataScrollArticle = (article: Article, readProgress: string) =>
  articleEvent(article, 'SCROLL ARTICLE', { readProgress });

export const dataShareArticle = (article: Article) => articleEvent(article, 'SHARE ARTICLE');

export const dataBookmarkArticle = (article: Article, extra: object) =>
  articleEvent(article, 'BOOKMARK ARTICLE', extra);

export const dataBookmarkProductInventory = (article: Article, extra: object) =>
  articleEvent(article, 'BOOKMARK PRODUCT INVENTORY', extra);

export const dataClickProduct = (article: Article, extra?: object) =>
  articleEvent(article, 'CLICK PRODUCT', extra);

export const dataLikeReaction = (article: Article, result: Outcome) =>
  articleEvent(article, 'LIKE REACTION', { result });

export const dataUnlikeReaction = (article: Article, result: Outcome) =>
  articleEvent(article, 'UNLIKE REACTION', { result });
