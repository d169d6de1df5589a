import type { ComponentType } from 'react';
import { ZNKContainer } from '@/kits/znk';
import { OpenRoot } from '@/platform/OpenRoot';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { composeNavigator } from '@/shared/navigation/composeNavigator';
import { LegacyNavigator } from '@/shared/navigation/LegacyNavigator';
import type { RootInitialProps, RouteData, ScreenMap } from '@/shared/navigation/types';
import { ErrorBoundary } from '@/shared/pageState/ErrorBoundary';
import { PersistedStateGate } from '@/shared/store/PersistedStateGate';
import { createRouteMap } from './createRouteMap';
import { RoomForSystem } from './RoomForSystem';
import { showBrokenRoot } from './showBrokenRoot';

/**
 * Builds the navigator of the roots that live in the shared package, on the older card stack. Like
 * `createFeatureNavigator`, a root calls it once for each time that it is mounted.
 */
export function createLegacyNavigator(
  rootTag: number,
  screens: ScreenMap,
  initialRoute: RouteData,
): ComponentType<RootInitialProps> {
  const routeMap = createRouteMap(screens);
  const Navigator = composeNavigator(({ perfTraceName }) => (
    <LegacyNavigator
      rootTag={rootTag}
      routeMap={routeMap}
      initialRoute={initialRoute}
      perfTraceName={perfTraceName}
    />
  ));

  return (initialProps) => (
    <OpenRoot rootTag={rootTag}>
      <RoomForSystem>
        <PersistedStateGate>
          <ZNKContainer>
            <BookmarkSyncConnector>
              <ErrorBoundary renderError={showBrokenRoot}>
                <Navigator {...initialProps} />
              </ErrorBoundary>
            </BookmarkSyncConnector>
          </ZNKContainer>
        </PersistedStateGate>
      </RoomForSystem>
    </OpenRoot>
  );
}
