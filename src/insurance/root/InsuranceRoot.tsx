import { InsuranceLocalDataProvider } from '@/insurance/shared/InsuranceLocalDataProvider';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { createAppStore } from '@/shared/store/createAppStore';
import { getRouteData, type InsuranceInitialProps } from './getRouteData';
import { insuranceScreenMap } from './insuranceScreenMap';
import { resetVisitId } from './resetVisitId';
import { insuranceMiddlewares } from './services';

const createInsuranceStore = () => createAppStore({ middlewares: insuranceMiddlewares });

function openFirstRoute(initialProps: InsuranceInitialProps) {
  const route = getRouteData(initialProps);
  resetVisitId(route);
  return route;
}

/** Whatever the host opens of insurance: a link, a certificate, the review before a policy is issued. */
export const InsuranceRoot = (initialProps: InsuranceInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={insuranceScreenMap}
    getFirstRoute={openFirstRoute}
    createStore={createInsuranceStore}
    Frame={InsuranceLocalDataProvider}
  />
);
