import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { queryFields } from '@/platform/tracking/queryFields';
import { trackNode } from '@/platform/tracking/trackNode';
import { useLatest } from '@/platform/useLatest';
import { qsToObject } from '@/shared/links/queryStringUtil';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ExtendedViewDescription } from '@/view-description/ExtendedViewDescription';
import { PromoComponentMap } from '@/view-description/PromoComponentMap';
import { parseDeepLink } from './parseDeepLink';
import { UniversalPageErrorView } from './UniversalPageErrorView';
import { UniversalPageLoadingView } from './UniversalPageLoadingView';
import { UniversalPageTracker } from './UniversalPageTracker';
import { fetchPageDetail, type UniversalPageAnswer } from './universalPageService';

/** A page that the server describes whole. */
function UniversalPage({ navigation }: NavigationProps) {
  const deepLink = navigation.getParam<string | undefined>('deepLink');
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [page, setPage] = useState<UniversalPageAnswer>();

  const track = useMemo(() => {
    const origin = queryFields(qsToObject(deepLink));
    return (event: object) => UniversalPageTracker.track({ ...event, ...origin });
  }, [deepLink]);
  const onTrack = useMemo(() => trackNode(track), [track]);

  const load = useOneAtATime(async () => {
    setIsLoading(true);
    const path = parseDeepLink(deepLink);
    if (path) {
      const { success, data } = await fetchPageDetail(path);
      setHasFailed(!success);
      if (success) setPage(data.data);
      track({
        eventName: 'UNV_PAGE_VISIT_PAGE',
        entryPoint: deepLink,
        pageId: data?.data?.pageData?.pageId ?? '',
        result: success ? 'SUCCESS' : 'FAILED',
      });
    } else {
      setHasFailed(true);
    }
    setIsLoading(false);
  });
  useEffect(() => {
    load();
  }, [load]);

  const latestNavigation = useLatest(navigation);
  const title = page?.title;
  useLayoutEffect(() => {
    if (title) latestNavigation.current.setOptions({ title });
  }, [title, latestNavigation]);

  if (isLoading) return <UniversalPageLoadingView />;
  if (hasFailed || !page) return <UniversalPageErrorView handleRetry={load} />;
  if (!page.content) return null;
  return (
    <ScrollView style={styles.page}>
      <ExtendedViewDescription
        data={page.content}
        onTrack={onTrack}
        componentByName={PromoComponentMap}
      />
    </ScrollView>
  );
}

UniversalPage.navigationOptions = { title: '', headerRight: null };

export const UniversalPageScreen = wrapScreen(UniversalPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
});
