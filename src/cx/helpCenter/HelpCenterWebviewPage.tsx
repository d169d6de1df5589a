import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { DEEPLINK_HELPCENTER, PAGE_NAME } from '@/cx/shared/cxConstants';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { HelpCenterWebView } from './HelpCenterWebView';
import { useHelpCenterWebview } from './useHelpCenterWebview';

/** A page of the help center as its web site shows it, with the customer's session. */
function WebviewPage({ navigation }: CxPageProps) {
  const webview = useHelpCenterWebview({ navigation });
  const { KZComponents } = useKZTheme();
  useMinimizedCallUtil({ navigation });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the header shows and tracks never changes.
  useEffect(() => {
    navigation.setOptions({ headerStyle: { backgroundColor: primary } });
    navigation.setParams({
      pageName: PAGE_NAME.HOMEPAGE,
      title: getText('cx_helpcenter_header_title'),
      deepLinkURL: DEEPLINK_HELPCENTER,
    });
  }, []);

  return (
    <View
      style={[
        styles.page,
        {
          // The header above keeps clear of the status bar.
          paddingBottom: ZNKUtil.getBottomInsetHeight(),
          backgroundColor: KZComponents.KZStyleCardBgcolor,
        },
      ]}
    >
      <AndroidStatusBar backgroundColor={primary} barStyle="light-content" />
      <HelpCenterWebView {...webview} />
    </View>
  );
}

export const HelpCenterWebviewPage = withCxPage(WebviewPage);

const { primary } = KZPrimitives.KZBrand;
const styles = StyleSheet.create({ page: { flex: 1 } });
