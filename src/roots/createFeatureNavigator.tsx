import type { ComponentType, PropsWithChildren } from 'react';
import { ZNKContainer } from '@/kits/znk';
import { InitialPropertiesProvider } from '@/platform/InitialPropertiesProvider';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { composeNavigator } from '@/shared/navigation/composeNavigator';
import { QuorvantaNavigator } from '@/shared/navigation/QuorvantaNavigator';
import type { RootInitialProps, RouteData, RouteMap, ScreenMap } from '@/shared/navigation/types';
import { PersistedStateGate } from '@/shared/store/PersistedStateGate';
import { createRouteMap } from './createRouteMap';

/**
 * Builds what a feature root shows inside the provider of its store. A root calls this once for each time
 * that it is mounted (see `useOnce`): a second navigator would start again at the first screen.
 */
export function createFeatureNavigator(
  rootTag: number,
  screens: ScreenMap,
  initialRoute?: RouteData,
  Container: ComponentType<PropsWithChildren> = ZNKContainer,
): ComponentType<RootInitialProps> {
  const Navigator = composeNavigator(
    createQuorvantaNavigator(rootTag, createRouteMap(screens), initialRoute),
  );

  return (initialProps) => (
    <PersistedStateGate>
      <Container>
        <InitialPropertiesProvider initialProps={initialProps}>
          <BookmarkSyncConnector>
            <Navigator {...initialProps} />
          </BookmarkSyncConnector>
        </InitialPropertiesProvider>
      </Container>
    </PersistedStateGate>
  );
}

const createQuorvantaNavigator =
  (
    rootTag: number,
    routeMap: RouteMap,
    initialRoute?: RouteData,
  ): ComponentType<RootInitialProps> =>
  ({ perfTraceName }) => (
    <QuorvantaNavigator
      rootTag={rootTag}
      navigationMapping={routeMap}
      initialRoute={initialRoute}
      perfTraceName={perfTraceName}
    />
  );
