import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ArticleNotFoundException } from '@/article-kit/ArticleNotFoundException';
import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import type { ArticleEvent } from '@/article-kit/ArticleTracker';
import {
  dataLoadArticle,
  dataLoadSuggestedArticle,
  VACATION_CJP_ARTICLE_INIT,
} from '@/article-kit/articleTrackingData';
import { withTrace } from '@/platform/performanceTracer';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionFetchArticleDetail, actionFetchCustomUrl } from './articleActions';
import { HEADER_TYPE_DEFAULT, HEADER_TYPE_NONE, LAYOUT_WEBVIEW } from './articleConstants';
import type { ArticleDetailResponse, RelatedArticleSection } from './articleDetail';

export interface Article extends ArticleDetailResponse {
  pageData: ArticlePageData;
}

/** A page of the web has no picture of ours to begin with. */
function prepare({ pageData = {}, ...answer }: ArticleDetailResponse): Article {
  const isWithoutPicture =
    answer.layout === LAYOUT_WEBVIEW && pageData.headerType === HEADER_TYPE_DEFAULT;
  return {
    ...answer,
    pageData: isWithoutPicture ? { ...pageData, headerType: HEADER_TYPE_NONE } : pageData,
  };
}

/** Loads the article of a link when its page appears, and then what else there is to read. */
export function useArticle(url: string, track: (event: ArticleEvent) => void) {
  const dispatch = useDispatch<AppDispatch>();
  const [related, setRelated] = useState<RelatedArticleSection>();

  const fetchArticle = withTrace(VACATION_CJP_ARTICLE_INIT, async () => {
    const answer = await dispatch(actionFetchArticleDetail(url));
    if (answer.status !== 'FOUND') throw new ArticleNotFoundException();
    track(dataLoadArticle(answer.pageData, url, 'SUCCESS'));
    return prepare(answer);
  });
  const page = usePageLoad(fetchArticle, {
    onFailed: () => track(dataLoadArticle(undefined, url, 'FAILED')),
  });
  const article = page.data;

  // biome-ignore lint/correctness/useExhaustiveDependencies: tracking may differ at each drawing.
  useEffect(() => {
    const { pageData, layout } = article ?? {};
    if (!pageData?.relatedArticleApi || layout === LAYOUT_WEBVIEW) return;
    const { articleId, geoId, subCategories, relatedArticleApi } = pageData;
    let isShown = true;
    dispatch(
      actionFetchCustomUrl<{ articleSection?: RelatedArticleSection }>(relatedArticleApi.fullUrl, {
        articleId,
        geoId,
        subCategories,
      }),
    ).then(
      ({ articleSection }) => {
        if (!isShown) return;
        setRelated(articleSection);
        const { items = [] } = articleSection ?? {};
        if (items.length === 0) return;
        const titles = items.map(({ id, attributes }) => ({
          article_id: id,
          article_title: attributes?.title,
        }));
        track(dataLoadSuggestedArticle(pageData, JSON.stringify(titles)));
      },
      () => {
        // The article can be read without them.
      },
    );
    return () => {
      isShown = false;
    };
  }, [article, dispatch]);

  return { page, related };
}
