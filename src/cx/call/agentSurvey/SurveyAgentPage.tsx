import { StyleSheet, View } from 'react-native';
import type { CxRouteParams } from '@/cx/root/getRouteData';
import { KZDivider, KZNavigationBar, KZText, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { returnOnce } from '@/platform/taps/returnOnce';
import type { CompatNavigation, NavigationOptionsArgument } from '@/shared/navigation/types';
import { usePageTopInset } from '../callInsets';
import { unescapeParameter } from './findSurveyAddress';
import { SurveyAgentWebView } from './SurveyAgentWebView';
import { useSurveyAgentPage } from './useSurveyAgentPage';

function getTitle(navigation: CompatNavigation): string {
  const query = navigation.getParam<CxRouteParams['queryString']>('queryString');
  return unescapeParameter(query?.formTitle) ?? getText('cx_agent_survey_webview_page_title');
}

/** A survey about the support, on the web site that holds it. */
export function SurveyAgentPage({ navigation }: { navigation: CompatNavigation }) {
  const survey = useSurveyAgentPage(navigation);
  const { KZComponents } = useKZTheme();
  const title = getTitle(navigation);
  const paddingTop = usePageTopInset();
  return (
    <View
      testID="frame-csat-survey-page"
      style={[
        styles.page,
        {
          paddingTop,
          paddingBottom: ZNKUtil.getBottomInsetHeight(),
          backgroundColor: KZComponents.KZStyleCardBgcolor,
        },
      ]}
    >
      <AndroidStatusBar backgroundColor="white" barStyle="dark-content" />
      <KZNavigationBar
        type="COMPACT"
        onBackActionPress={() => returnOnce(navigation.goBack)}
        testID="frame-csat-survey-page-navbar"
      >
        <KZText
          variant="titleSmall"
          ink="KZStyleTextInkPrimary"
          numberOfLines={1}
          testID="label-csat-survey-page-title"
        >
          {title}
        </KZText>
      </KZNavigationBar>
      <KZDivider type="SUBTLE" orientation="HORIZONTAL" />
      <View style={styles.body}>
        <SurveyAgentWebView {...survey} title={title} />
      </View>
    </View>
  );
}

SurveyAgentPage.navigationOptions = ({ navigation }: NavigationOptionsArgument) => ({
  headerShown: false,
  title: getTitle(navigation),
  statusBarStyle: 'dark',
});

/** The address of a survey names the customer's ticket. */
SurveyAgentPage.trackedParams = [] as string[];

const styles = StyleSheet.create({ page: { flex: 1 }, body: { flex: 1 } });
