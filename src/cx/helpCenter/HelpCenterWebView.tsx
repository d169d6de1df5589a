import { useMemo, useState } from 'react';
import { WebView } from 'react-native-webview';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import type { useHelpCenterWebview } from './useHelpCenterWebview';

export type HelpCenterWebViewProps = ReturnType<typeof useHelpCenterWebview>;

/** Everything else, such as a telephone number, is for the operating system. */
const SCHEMES = ['quorvanta://*', 'http://*', 'https://*'];

export function HelpCenterWebView({
  helpCenterUrl: uri,
  headers,
  webviewRef,
  handlePageLoad,
  handleUrlRequest,
  handleNavigationStateChange,
}: HelpCenterWebViewProps) {
  const [instance, setInstance] = useState(0);
  const source = useMemo(() => ({ uri, headers }), [uri, headers]);
  if (!headers) return <FullScreenLoading />;

  return (
    <WebView
      key={instance}
      ref={webviewRef}
      source={source}
      originWhitelist={SCHEMES}
      onShouldStartLoadWithRequest={handleUrlRequest}
      onNavigationStateChange={handleNavigationStateChange}
      onLoadEnd={({ nativeEvent }) => handlePageLoad(nativeEvent.url)}
      startInLoadingState
      renderLoading={() => <FullScreenLoading />}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled={false}
      sharedCookiesEnabled
      bounces={false}
      onContentProcessDidTerminate={() => webviewRef.current?.reload()}
      // Android can't use a web view again whose process has ended.
      onRenderProcessGone={() => setInstance((count) => count + 1)}
      testID="help-center-web-view"
    />
  );
}
