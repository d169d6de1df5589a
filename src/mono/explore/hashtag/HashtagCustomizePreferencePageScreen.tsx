import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { HashtagCustomizePreferencePage } from '../discovery/HashtagCustomizePreferencePage';

/** The traveller's interests. Whoever isn't logged in is asked to, and sees them afterwards. */
function PreferencePageScreen({ isLoggedIn }: LoginStateProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    if (!isLoggedIn) deepLinkOpener.openURL('quorvanta://login');
  }, []);
  return <View style={styles.page}>{isLoggedIn && <HashtagCustomizePreferencePage />}</View>;
}

const { uiDarkPrimary } = appResources.color;
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: uiDarkPrimary } });

PreferencePageScreen.navigationOptions = () => ({
  title: getText('hashtag_cust_preference_page_title'),
  headerStyle: { backgroundColor: uiDarkPrimary },
});

export const HashtagCustomizePreferencePageScreen = wrapScreen(
  withLoginState()(PreferencePageScreen),
);
