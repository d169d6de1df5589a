import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { hostModule } from '@/platform/hostModules';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { EmptyStateFollowingPage } from './EmptyStateFollowingPage';
import { HashtagDiscoveryHeader } from './HashtagDiscoveryHeader';

/** People to follow, as a page of their own. Whoever leaves it tells the host whether its feed is another now. */
function FollowingPageScreen({ isLoggedIn }: LoginStateProps) {
  const [followed] = useState(() => new Set<unknown>());
  return (
    <View style={styles.page}>
      <HashtagDiscoveryHeader
        title={getText('empty_state_following_page_title')}
        onClickBackButton={() =>
          hostModule('QVNExploreNotifier')?.notifyFollowingChanged({
            isFollowingChanged: followed.size > 0,
          })
        }
      />
      <EmptyStateFollowingPage
        isLoggedIn={isLoggedIn}
        onFollowClick={(_, { username, action }) => {
          if (action === 'follow') followed.add(username);
          else if (action === 'unfollow') followed.delete(username);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiDarkPrimary },
});

FollowingPageScreen.navigationOptions = { headerShown: false };

export const EmptyStateFollowingPageScreen = wrapScreen(withLoginState()(FollowingPageScreen));
