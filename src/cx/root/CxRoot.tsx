import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { QueryClientProvider } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useMemo } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { MinimizedCallProvider } from '@/cx/call/MinimizedCallContext';
import { MinimizedCallOverlay } from '@/cx/call/MinimizedCallOverlay';
import { HelpCenterWebviewProvider } from '@/cx/helpCenter/HelpCenterWebviewProvider';
import { HELPCENTER_SHARED_REDUCER } from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';
import { HelpCenterSharedReducer } from '@/cx/shared/helpCenterShared';
import { useKZTheme } from '@/kits/kz';
import { SmartKeyProvider, ZNKContainer } from '@/kits/znk';
import { findText } from '@/localisation/i18nFacade';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { DrawnLater } from '@/platform/DrawnLater';
import { isAndroid } from '@/platform/operatingSystem';
import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { createFeatureNavigator } from '@/roots/createFeatureNavigator';
import type { RootInitialProps } from '@/shared/navigation/types';
import { useOnce } from '@/shared/navigation/useOnce';
import { queryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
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
  const { rootTag, deepLink, automationMode = false } = initialProps;
  const store = useAppStore(createCxStore);
  const Navigator = useOnce(() =>
    createFeatureNavigator(rootTag, cxScreenMap, getRouteData(deepLink), Group),
  );
  const { KZPrimitives } = useKZTheme();
  const smartKeys = useMemo(
    () => ({ i18n: { t: findText }, a11y: { t: findText }, isDev: automationMode }),
    [automationMode],
  );

  useEffect(() => {
    if (automationMode) LogBox.ignoreAllLogs(true);
  }, [automationMode]);

  return (
    <QueryClientProvider client={queryClient}>
      <MinimizedCallProvider>
        <HelpCenterWebviewProvider>
          <ZNKContainer>
            <AndroidStatusBar
              backgroundColor={KZPrimitives.KZBrand.primary}
              barStyle="light-content"
            />
            <Provider store={store}>
              <SmartKeyProvider value={smartKeys}>
                <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
                  <SafeArea>
                    <CxLocaleLoader>
                      <DrawnLater>
                        <MinimizedCallOverlay />
                      </DrawnLater>
                      <CxRootLayout>
                        <Navigator {...initialProps} />
                      </CxRootLayout>
                    </CxLocaleLoader>
                  </SafeArea>
                </SafeAreaProvider>
              </SmartKeyProvider>
            </Provider>
          </ZNKContainer>
        </HelpCenterWebviewProvider>
      </MinimizedCallProvider>
    </QueryClientProvider>
  );
}

const Group = ({ children }: PropsWithChildren) => children;

/** On an iPhone each screen minds the edges by itself. */
const SafeArea = ({ children }: PropsWithChildren) =>
  isAndroid() ? <SafeAreaView style={styles.safeArea}>{children}</SafeAreaView> : children;

const styles = StyleSheet.create({ safeArea: { flex: 1, backgroundColor: 'white' } });
