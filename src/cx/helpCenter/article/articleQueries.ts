import { queryOptions } from '@tanstack/react-query';
import type { CxRouteParams } from '@/cx/root/getRouteData';
import { FEATURE_HC_ARTICLE_VOTE_TRAY } from '@/cx/shared/cxConstants';
import { unescapeRouteParam } from '@/cx/shared/cxUrlHelpers';
import {
  type FeatureControl,
  featureControlService,
} from '@/shared/featureControl/featureControlService';
import {
  actionFetchArticleDetail,
  actionFetchArticleRedirection,
  actionFetchContentResource,
} from './articleActions';

/** Product, anchor, category, sub-category and article. A part that a link lacks is empty. */
type ArticlePath = readonly string[];

const PARTS = ['product', 'anchor', 'category', 'subCategory', 'article'] as const;

export const getArticlePath = (params: CxRouteParams): ArticlePath =>
  PARTS.map((part) => unescapeRouteParam(params[part] ?? ''));

/** The backend's name of an article. */
export const getArticleSlug = ([product, anchor, category, subCategory, article]: ArticlePath) =>
  [product, anchor, category, subCategory, ...(article ? [article] : [])].join('+');

export const getRedirectionSlug = (path: ArticlePath) => path.filter(Boolean).join('/');

export const redirectionQuery = (path: ArticlePath, selectedLang: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'articleRedirection', ...path, selectedLang],
    queryFn: async () => (await actionFetchArticleRedirection(getRedirectionSlug(path))) ?? null,
  });

export const articleQuery = (
  path: ArticlePath,
  lang: string,
  country: string | null,
  isLoggedIn: boolean,
) =>
  queryOptions({
    // Whoever logs in may find more in it.
    queryKey: ['helpCenter', 'articleDetail', ...path, lang, isLoggedIn],
    queryFn: () => actionFetchArticleDetail({ lang, country, slug: getArticleSlug(path) }),
  });

/** The content service answers in the customer's own language, whatever the article's is. */
export const voteTextsQuery = (selectedLang: string) =>
  queryOptions({
    queryKey: ['contentResource', 'helpCenter', 'articleDetail', selectedLang],
    queryFn: actionFetchContentResource,
  });

export const voteTrayQuery = queryOptions({
  queryKey: ['featureControl', 'helpCenter', 'articleDetail'],
  queryFn: async (): Promise<FeatureControl> =>
    (await featureControlService.getFeature(FEATURE_HC_ARTICLE_VOTE_TRAY)) ?? { enabled: false },
});
