import { useEffect } from 'react';
import { View } from 'react-native';
import type { CxRouteParams } from '@/cx/root/getRouteData';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { DEEPLINK_CONTACTUS } from '@/cx/shared/cxConstants';
import { generateUrlWithQueryString, unescapeRouteParam } from '@/cx/shared/cxUrlHelpers';
import { useIsUnasked } from '@/cx/shared/useIsUnasked';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { wrapScreen } from '@/shared/screens/wrapScreen';

/** Sends customers on to contact us, with all that their link says. */
function LandingPage({ navigation }: CxPageProps) {
  const isUnasked = useIsUnasked();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed once.
  useEffect(() => {
    if (isUnasked) return;
    const query = navigation.getParam<CxRouteParams['queryString']>('queryString') ?? {};
    const params = Object.entries(query).map(([name, value = '']) => [
      name,
      unescapeRouteParam(value),
    ]);
    deepLinkOpener.openURL(
      generateUrlWithQueryString(DEEPLINK_CONTACTUS, Object.fromEntries(params)),
    );
  }, []);
  return <View />;
}

export const PifLandingPage = connectCxPage(wrapScreen(LandingPage));
