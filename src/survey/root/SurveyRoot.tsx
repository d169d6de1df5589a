import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';
import { FeatureRoot } from '@/roots/FeatureRoot';
import type { RootInitialProps, RouteData } from '@/shared/navigation/types';
import { ROUTE_NPS_DETAIL } from './surveyRouteNames';
import { surveyScreenMap } from './surveyScreenMap';

const getSurveyRoute = ({ deepLink }: RootInitialProps): RouteData => ({
  routeName: ROUTE_NPS_DETAIL,
  params: { deepLink },
});

/** Has a customer answer the survey that a link names. */
export const SurveyRoot = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={surveyScreenMap}
    getFirstRoute={getSurveyRoute}
    ownEdges={['top']}
    statusBar={isDrawnUnderStatusBar() ? <AndroidStatusBar animated /> : null}
  />
);
