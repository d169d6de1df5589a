import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { CsSurveyWebView } from '@/survey/CsSurveyWebView';
import { NpsSurveyPage } from '@/survey/nps/NpsSurveyPage';

/** Customer service asks on pages of the web site; any other survey is drawn here. */
function Survey({ navigation }: NavigationProps) {
  const deepLink = navigation.getParam('deepLink', '');
  return deepLink.includes('survey/cs-survey') ? (
    <CsSurveyWebView deepLink={deepLink} />
  ) : (
    <NpsSurveyPage deepLink={deepLink} />
  );
}

/** The survey's picture lies under the header. */
Survey.navigationOptions = {
  title: '',
  headerTranslucent: true,
  headerStyle: { backgroundColor: 'transparent', borderBottomWidth: 0, elevation: 0 },
  headerShadowVisible: false,
  headerRight: null,
};

export const SurveyScreen = wrapScreen(Survey);
