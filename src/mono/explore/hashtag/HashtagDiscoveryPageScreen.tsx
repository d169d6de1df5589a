import { useEffect, useState } from 'react';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { beginVisit } from '../beginVisit';
import { HashtagDiscoveryPage } from '../discovery/HashtagDiscoveryPage';
import {
  hashtagDiscoveryEvents as events,
  HashtagDiscoveryTracker,
} from '../hashtagDiscoveryTracking';
import { HashtagDiscoveryHeader } from './HashtagDiscoveryHeader';

const { track, getVisitId } = HashtagDiscoveryTracker;

const endSession = () =>
  track(events.hashtagDiscoveryEndOfSession({ sessionEndReason: 'CLICK_BACK_BUTTON' }));

/** Hashtags to discover, as a page of their own. */
function DiscoveryPageScreen({ navigation, isLoggedIn }: LoginStateProps) {
  const [header, setHeader] = useState<{ title?: string; updatedTime?: number | string }>({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening is one visit
  useEffect(() => {
    beginVisit(HashtagDiscoveryTracker, navigation);
    track(events.hashtagDiscoveryEventVisit({ externalVisitId: getVisitId() }));
  }, []);

  return (
    <>
      <HashtagDiscoveryHeader
        title={header.title}
        subtitle={header.updatedTime}
        isShowShareButton={false}
        onClickBackButton={endSession}
      />
      <HashtagDiscoveryPage
        isLoggedIn={isLoggedIn}
        onRequestFinished={(updatedTime, title) => setHeader({ title, updatedTime })}
      />
    </>
  );
}

DiscoveryPageScreen.navigationOptions = { headerShown: false };

export const HashtagDiscoveryPageScreen = wrapScreen(withLoginState()(DiscoveryPageScreen));
