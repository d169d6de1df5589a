import type { ComponentType, PropsWithChildren } from 'react';
import { ZNKContainer } from '@/kits/znk';
import { InitialPropertiesProvider } from '@/platform/InitialPropertiesProvider';
import { OpenRoot } from '@/platform/OpenRoot';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { composeNavigator } from '@/shared/navigation/composeNavigator';
import { QuorvantaNavigator } from '@/shared/navigation/QuorvantaNavigator';
import type { RootInitialProps, RouteData, RouteMap, ScreenMap } from '@/shared/navigation/types';
import { PersistedStateGate } from '@/shared/store/PersistedStateGate';
import { createRouteMap } from './createRouteMap';

/**
 * Builds what `FeatureRoot` shows inside the provider of its store. A second navigator starts again at the first
 * screen, so a root calls this once for each time that it is opened.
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
    <OpenRoot rootTag={rootTag}>
      <PersistedStateGate>
        <Container>
          <InitialPropertiesProvider initialProps={initialProps}>
            <BookmarkSyncConnector>
              <Navigator {...initialProps} />
            </BookmarkSyncConnector>
          </InitialPropertiesProvider>
        </Container>
      </PersistedStateGate>
    </OpenRoot>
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
