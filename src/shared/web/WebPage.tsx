import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { getProductWebHost } from '@/shared/links/productWebHosts';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { isWebAddress, type WebPageProps } from './WebPageProps';
import { WrongAddressError } from './WrongAddressError';

/**
 * A web page inside a screen, by its address or its markup. It fills its parent, and says by itself that it
 * loads or has failed. Links of the application, telephone numbers and the like are opened by the host.
 */
export function WebPage({
  ref,
  uri,
  html,
  withSession = false,
  mayLoad = () => true,
  onMessage,
  onError,
  loading = <FullScreenLoading />,
  renderError,
  style,
  testID,
}: WebPageProps) {
  const webView = useRef<WebView>(null);
  const [instance, setInstance] = useState(0);
  const reload = () => webView.current?.reload();
  useImperativeHandle(ref, () => ({ reload }));

  const isOurs = Boolean(uri?.startsWith('https:') && getProductWebHost(uri));
  const cookie = useSessionCookie(withSession && isOurs);
  const source = useMemo(() => {
    if (html !== undefined) return { html };
    return { uri, headers: cookie ? { Cookie: cookie } : undefined };
  }, [uri, html, cookie]);

  if (uri !== undefined && !isWebAddress(uri)) {
    return (
      <View style={[styles.place, style]}>{renderError?.(reload) ?? <WrongAddressError />}</View>
    );
  }
  if (cookie === undefined) return <View style={[styles.place, style]}>{loading}</View>;

  function handleRequest({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    if (url === uri || /^(about|blob):/.test(url)) return true;
    // A frame inside the page, such as a film or an advertisement, opens nothing by itself.
    const isInFrame = isTopFrame === false;
    if (isWebAddress(url)) return isInFrame || mayLoad(url);
    if (!isInFrame) deepLinkOpener.openURL(url);
    return false;
  }

  return (
    <View style={[styles.place, style]}>
      <WebView
        key={instance}
        ref={webView}
        source={source}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={handleRequest}
        onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
        onError={onError}
        startInLoadingState
        renderLoading={() => <>{loading}</>}
        renderError={() => (
          <>{renderError?.(reload) ?? <FullScreenError retry={reload} style={styles.error} />}</>
        )}
        sharedCookiesEnabled={cookie !== ''}
        allowsInlineMediaPlayback
        scalesPageToFit
        bounces={false}
        onContentProcessDidTerminate={reload}
        // Android can't use a web view again whose process has ended.
        onRenderProcessGone={() => setInstance((count) => count + 1)}
        testID={testID}
      />
    </View>
  );
}

/** Nothing while the host is asked; empty where no session is wanted, or none can be read. */
function useSessionCookie(isWanted: boolean): string | undefined {
  const [cookie, setCookie] = useState<string>();
  useEffect(() => {
    if (!isWanted) return;
    let isShown = true;
    UserProviderModule.getQvContextAsync()
      .then(
        ({ qvLifetime = '', qvSession = '' }) => `qvn=${qvLifetime}; qvs=${qvSession}`,
        () => '',
      )
      .then((text) => {
        if (isShown) setCookie(text);
      });
    return () => {
      isShown = false;
    };
  }, [isWanted]);
  return isWanted ? cookie : '';
}

const styles = StyleSheet.create({ place: { flex: 1 }, error: { width: '100%' } });
