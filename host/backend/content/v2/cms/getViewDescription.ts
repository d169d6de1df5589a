/*
 * Answers what the page of one article needs: its header, its body as a view description, and the
 * calls for reactions and related articles. The id is read from the end of the requested address,
 * and a few fixed ids get another body, header or layout than the rest.
 */
import { sample } from '@host/sample';
import type { ArticleDetailResponse } from '@/user/explore/article/articleDetail';
import { describeArticle, describeWalks } from '../../articleBody';
import { articles } from '../../articles';

interface GetViewDescription {
  data: { url: string };
  answer: ArticleDetailResponse;
}

const API = 'https://content.api.quorvanta.com/en-id/v2';

/** A page of the web, in place of a description. */
const WEB_ARTICLE = '2601';

/** Most begin with a picture that holds the title. These have a plain bar, or a description that does it all. */
const headerTypes: Record<string, string> = {
  [WEB_ARTICLE]: 'APP_BAR',
  '2104': 'APP_BAR',
  '2109': 'APP_BAR',
  '2115': 'NONE',
};

export default sample<GetViewDescription>(({ data }) => {
  // Takes the digits that end the path and allows a slash and a query after them:
  // '/explore/tips/2104/?a=1' gives '2104'. Without a match the empty array leaves the id
  // undefined, so no article is found and the answer is NOT_FOUND.
  const [, id] = /\/(\d+)\/?(?:\?.*)?$/.exec(data.url) ?? [];
  const article = articles.find((one) => one.id === id);
  if (!article) return { status: 'NOT_FOUND' };

  const { title, category, subcategory, image, author, link } = article;
  const isWebPage = id === WEB_ARTICLE;
  // The calls to read, add and remove a reaction differ only in the end of the address. Each
  // carries the same spec, which ties it to this article.
  const reaction = (name: string) => ({
    fullUrl: `${API}/reaction/${name}`,
    spec: { contentType: 'ARTICLE', contentId: id },
  });
  // The web article differs in layout, webviewUrl and layoutType, which have to change together,
  // but it still gets a description. Ids without an entry in headerTypes get DEFAULT, so a new
  // article needs none. The flag for describeArticle is true only for '2115', the one entry with
  // NONE.
  return {
    status: 'FOUND',
    layout: isWebPage ? 'WebView' : '',
    viewDescription:
      id === '2101' ? describeWalks(article) : describeArticle(article, headerTypes[id] === 'NONE'),
    pageData: {
      articleId: id,
      pageTitle: title,
      subTitle: article.summary,
      headerType: headerTypes[id] ?? 'DEFAULT',
      headerHeight: 45,
      headerImage: [{ url: image, caption: `${article.place}. Photo: ${author.name}` }],
      headerGradient: '#03121A',
      webviewUrl: isWebPage ? `https://m.quorvanta.com/en-id/explore/${category}/${id}` : undefined,
      relatedArticleApi: { fullUrl: `${API}/cms/article-feed/related` },
      geoId: '102746',
      subCategories: [category, subcategory],
      actionBar: { like: true, bookmark: true, share: true },
      likeApi: { get: reaction('summary'), add: reaction('add'), remove: reaction('remove') },
      shareLink: link.replace('quorvanta://', 'https://m.quorvanta.com/'),
      message: title,
      articleAttribute: ['EDITORIAL'],
      contentType: 'ARTICLE',
      articleType: 'STORY',
      authorGroup: [author.name],
      layoutType: isWebPage ? 'WEB' : 'DESCRIPTION',
    },
  };
});
