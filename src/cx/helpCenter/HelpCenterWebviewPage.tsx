import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { HelpCenterWebView } from './HelpCenterWebView';
import { useHelpCenterWebview } from './useHelpCenterWebview';

/** A page of the help center as its web site shows it, with the customer's session. */
function WebviewPage({ navigation }: CxPageProps) {
  const webview = useHelpCenterWebview({ navigation });
  const { KZComponents } = useKZTheme();
  useMinimizedCallUtil({ navigation });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header keeps its colour.
  useEffect(() => {
    navigation.setOptions({ headerStyle: { backgroundColor: primary } });
  }, []);

  return (
    <SafeAreaView style={[styles.page, { backgroundColor: KZComponents.KZStyleCardBgcolor }]}>
      <AndroidStatusBar backgroundColor={primary} barStyle="light-content" />
      <HelpCenterWebView {...webview} />
    </SafeAreaView>
  );
}

export const HelpCenterWebviewPage = withCxPage(WebviewPage);

const { primary } = KZPrimitives.KZBrand;
const styles = StyleSheet.create({ page: { flex: 1 } });
