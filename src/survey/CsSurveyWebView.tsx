import { StyleSheet, View } from 'react-native';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { getProductWebHost } from '@/shared/links/productWebHosts';
import { toWebLink } from '@/shared/links/productWebSite';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { WebPage } from '@/shared/web/WebPage';
import { SurveyErrorView } from './SurveyErrorView';

/** No address is seen here, so a page of anybody else could pass for ours and ask for a password. */
function mayLoad(address: string): boolean {
  if (getProductWebHost(address)) return true;
  deepLinkOpener.openURL(address);
  return false;
}

/** A survey that is a page of the web site. */
export function CsSurveyWebView({ deepLink }: { deepLink: string }) {
  const address = toWebLink(deepLink);
  if (!getProductWebHost(address)) return <SurveyErrorView />;
  return (
    <WebPage
      title="Survey"
      uri={address}
      mayLoad={mayLoad}
      loading={loading}
      renderError={(reload) => <SurveyErrorView onRetry={reload} />}
      testID="csat-webview"
    />
  );
}

/** The page brings a ground for the header's white arrow, but not before it is there. */
const loading = (
  <View style={StyleSheet.absoluteFill}>
    <FullScreenLoading />
    <HeaderStrip />
  </View>
);
