import { useQuery } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { getEntryPoint } from '@/cx/helpCenter/createPageTracking';
import { type CxRouteParams, getRouteData } from '@/cx/root/getRouteData';
import {
  DEEPLINK_HELPCENTER,
  EVENT_SOURCE,
  PAGE_NAME,
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
} from '@/cx/shared/cxConstants';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { mapTexts } from '@/platform/mapTexts';
import { useLatest } from '@/platform/useLatest';
import type { ViewDescriptionHandle } from '@/platform/viewDescription/types';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import type { ServiceError } from '@/shared/services/ServiceError';
import {
  articleQuery,
  getArticlePath,
  getArticleSlug,
  getRedirectionSlug,
  redirectionQuery,
  voteTextsQuery,
  voteTrayQuery,
} from './articleQueries';
import { createArticleHandlers } from './createArticleHandlers';
import { useKeptState } from './withKeptArticle';

export interface ArticlePageProps extends CxPageProps {
  isLoggedIn: boolean;
}

export interface ArticleRouteParams extends CxRouteParams {
  /** Where the article was looked for before, if it has moved. */
  leftPaths?: string[];
}

/** What an article's page shows, and what its controls do. */
export function useHelpCenterArticleDetail(props: ArticlePageProps) {
  const { navigation, country, isLoggedIn } = props;
  const kept = useKeptState();
  const { selectedLang } = kept.state;
  const params: ArticleRouteParams = navigation.state.params ?? {};
  const path = getArticlePath(params);

  const redirection = useQuery(redirectionQuery(path, selectedLang));
  const article = useQuery(articleQuery(path, selectedLang, country, isLoggedIn));
  const voteTexts = useQuery(voteTextsQuery(selectedLang));
  const voteTray = useQuery(voteTrayQuery);

  const formRef = useRef<ViewDescriptionHandle>(null);
  const scrollViewRef = useRef<ScrollView>(null);
  const latest = useLatest({
    ...props,
    ...kept,
    article: article.data,
    voteTexts: voteTexts.data,
    voteTray: voteTray.data,
  });
  const [handlers] = useState(() => createArticleHandlers(latest, { formRef, scrollViewRef }));

  const [languages, setLanguages] = useState<string[]>([]);
  const { localeAvailability = languages } = article.data ?? {};
  if (localeAvailability !== languages) setLanguages(localeAvailability);

  const { redirectionTo } = redirection.data ?? {};
  const { response }: ServiceError = article.error ?? {};
  const isMissing = response?.status === httpErrorCodes.HTTP_ERROR_PAGE_NOT_FOUND;
  // Only its redirection tells where a missing article is, and may have failed before "Try Again" was pressed.
  const askWhereItIs = useEffectEvent(() => redirection.isError && redirection.refetch());
  useEffect(() => {
    if (isMissing) askWhereItIs();
  }, [isMissing]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an article moves once.
  useEffect(() => {
    // An answer that comes late must not take away what somebody is writing.
    if (!redirectionTo || kept.isFormTouched.current) return;
    const leftPaths = [...(params.leftPaths ?? []), getRedirectionSlug(path)];
    const target = getRouteData(`${DEEPLINK_HELPCENTER}/${redirectionTo}`);
    const targetPath = getRedirectionSlug(getArticlePath(target.params));
    // The redirections of an article that was moved away and back lead round. It is at one of their places, so the
    // second round ends at the first place that doesn't lack it.
    const visitCount = leftPaths.filter((left) => left === targetPath).length;
    if (visitCount > (isMissing ? 1 : 0)) return;
    const isArticle = target.routeName === ROUTE_HELPCENTER_ARTICLE_DETAIL;
    navigation.replace(target.routeName, { ...target.params, ...(isArticle && { leftPaths }) });
  }, [redirectionTo, isMissing]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each article is told of once.
  useEffect(() => {
    if (!article.data) return;
    const { pageTitle = '', id } = article.data;
    navigation.setParams({
      title: pageTitle,
      slug: getArticleSlug(path),
      pageName: PAGE_NAME.ARTICLE_DETAIL,
    });
    const entryPoint = getEntryPoint(navigation);
    handlers.trackFunction({
      eventSource: EVENT_SOURCE.LOAD_PAGE,
      articleId: Number(id),
      ...(entryPoint && { entryPoint }),
    });
  }, [article.data]);

  const { ongoingCall } = useContext(MinimizedCallContext).state;
  const components = useMemo(() => {
    const nodes = article.data?.components ?? [];
    return ongoingCall ? mapTexts(nodes, removeLinks) : nodes;
  }, [article.data, ongoingCall]);

  return {
    state: kept.state,
    handlers,
    formRef,
    scrollViewRef,
    /** Those of the article that was shown last. */
    languages,
    /** Links in its texts would lead away from a call. */
    components,
    article: {
      ...article,
      // Of an article that has moved nobody shall read that it is missing.
      isFetching: article.isFetching || redirection.isLoading,
    },
    voteTexts,
    voteTray,
  };
}

const LINK = /<a\b[^>]*>([\s\S]*?)<\/a>/gi;

const removeLinks = (text: string) => text.replace(LINK, '<u>$1</u>');
