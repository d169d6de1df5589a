import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { MinimizedCallProvider } from '@/cx/call/MinimizedCallContext';
import { MinimizedCallOverlay } from '@/cx/call/MinimizedCallOverlay';
import { HelpCenterWebviewProvider } from '@/cx/helpCenter/HelpCenterWebviewProvider';
import { HELPCENTER_SHARED_REDUCER } from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';
import { HelpCenterSharedReducer } from '@/cx/shared/helpCenterShared';
import { useKZTheme } from '@/kits/kz';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { DrawnLater } from '@/platform/DrawnLater';
import { isAndroid } from '@/platform/operatingSystem';
import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { FeatureRoot } from '@/roots/FeatureRoot';
import type { RootInitialProps } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { CxLocaleLoader } from './CxLocaleLoader';
import { CxRootLayout } from './CxRootLayout';
import { cxScreenMap } from './cxScreenMap';
import { getRouteData } from './getRouteData';

const createCxStore = () =>
  createAppStore({
    reducers: { [HELPCENTER_SHARED_REDUCER]: HelpCenterSharedReducer },
    middlewares: [createFetcherMiddleware({ helpCenterService: () => helpCenterService })],
  });

/** Help center, contact us, calls and surveys: whatever link of customer service the host opens. */
export function CxRoot(initialProps: RootInitialProps) {
  const { KZPrimitives } = useKZTheme();
  return (
    <FeatureRoot
      initialProps={initialProps}
      screens={cxScreenMap}
      getFirstRoute={({ deepLink }) => getRouteData(deepLink)}
      createStore={createCxStore}
      statusBar={
        <AndroidStatusBar backgroundColor={KZPrimitives.KZBrand.primary} barStyle="light-content" />
      }
      ownEdges={['top', 'bottom']}
      Frame={CxFrame}
    />
  );
}

const CxFrame = ({ children }: PropsWithChildren) => (
  <MinimizedCallProvider>
    <HelpCenterWebviewProvider>
      <SafeArea>
        <CxLocaleLoader>
          <DrawnLater>
            <MinimizedCallOverlay />
          </DrawnLater>
          <CxRootLayout>{children}</CxRootLayout>
        </CxLocaleLoader>
      </SafeArea>
    </HelpCenterWebviewProvider>
  </MinimizedCallProvider>
);

/** On an iPhone each screen minds the edges by itself. */
const SafeArea = ({ children }: PropsWithChildren) =>
  isAndroid() ? (
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <SafeAreaView style={styles.safeArea}>{children}</SafeAreaView>
    </SafeAreaProvider>
  ) : (
    children
  );

const styles = StyleSheet.create({ safeArea: { flex: 1, backgroundColor: 'white' } });
