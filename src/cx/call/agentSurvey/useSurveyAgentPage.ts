import { useMemo } from 'react';
import type { CxRouteParams } from '@/cx/root/getRouteData';
import { useStatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { useFeatureControl } from '@/cx/shared/useFeatureControl';
import type { CompatNavigation } from '@/shared/navigation/types';
import { findSurveyAddress } from './findSurveyAddress';

/** Which survey the page's link asks for, and whether it may be shown. */
export function useSurveyAgentPage(navigation: CompatNavigation) {
  const { url } = navigation.getParam<CxRouteParams['queryString']>('queryString') ?? {};
  const { data, refetch, isFetching } = useFeatureControl({
    featureControlName: 'cc/frontend/allowed-survey-url',
    type: 'JSON',
  });
  const sanitizedUrl = useMemo(() => findSurveyAddress(data, url), [data, url]);
  useStatusBarProvider('white');
  // A survey that is being answered stays, though the list could not be fetched anew.
  return { sanitizedUrl, refetch, isPageError: !isFetching && !sanitizedUrl };
}
