import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { isWebAddress, type WebPageProps } from './WebPageProps';
import { WrongAddressError } from './WrongAddressError';

/** Gives markup what a phone's web view gives it. */
const BRIDGE =
  '<script>window.ReactNativeWebView={postMessage:function(text){parent.postMessage(text,"*")}}</script>';

/** A document type must stay in front, or the browser reads the page as an old one. */
const withBridge = (html: string) =>
  html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + BRIDGE);

/** Another site's page may do what it needs, but not take the place of ours. Markup has no site at all. */
const PAGE_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads';
const MARKUP_RIGHTS = 'allow-scripts';

/** A browser has the customer's session already, and tells of no failure but that of a wrong address. */
export function WebPage({
  title,
  uri,
  html,
  onMessage,
  loading = <FullScreenLoading style={StyleSheet.absoluteFill} />,
  renderError,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [instance, setInstance] = useState(0);
  const [loaded, setLoaded] = useState<string>();
  const content = `${instance} ${uri ?? html}`;
  const reload = () => setInstance((count) => count + 1);

  const latest = useLatest(onMessage);
  useLayoutEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      // Any window may send messages here, and the markup's frame has no address to know it by.
      if (source && source === frame.current?.contentWindow) latest.current?.(String(data));
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [latest]);

  if (uri !== undefined && !isWebAddress(uri)) {
    return (
      <View style={[styles.place, style]}>{renderError?.(reload) ?? <WrongAddressError />}</View>
    );
  }
  return (
    <View style={[styles.place, style]} testID={testID}>
      <iframe
        key={instance}
        ref={frame}
        title={title}
        src={uri}
        srcDoc={html === undefined ? undefined : withBridge(html)}
        sandbox={uri === undefined ? MARKUP_RIGHTS : PAGE_RIGHTS}
        allow="fullscreen"
        onLoad={() => setLoaded(content)}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
      {loaded !== content && loading}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
