/*
 * Draws a landing page as a header above its content, and reports the visit. The query of the link
 * goes down to the content and decides whether the page is about a free word. What the content
 * learns from its request comes back through `onRequestFinished` into the `share` state, from
 * which the header takes its title and what it shares.
 */
import { useEffect, useState } from 'react';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { beginVisit, getLinkQuery } from '../beginVisit';
import type { TopicQuery } from '../exploreDiscoveryApi';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';
import { HashtagDiscoveryHeader } from './HashtagDiscoveryHeader';
import { HashtagLandingPageContent } from './HashtagLandingPageContent';

const { track, getVisitId } = HashtagLandingPageTracker;

/**
 * The prefix counts as well as the field: `{ topic: 'keyword-bali' }` gives true, `{ topic: 'food'
 * }` gives false. The default keeps `startsWith` from throwing where the link has no topic.
 */
const isAboutKeyword = ({ keyword, topic = '' }: TopicQuery) =>
  Boolean(keyword) || topic.startsWith('keyword');

const endSession = () =>
  track(
    events.hashtagLPEndOfSession({
      sessionEndReason: 'CLICK_BACK_BUTTON',
      externalVisitId: getVisitId(),
    }),
  );

/** The page of a hashtag, or of a free word. */
function LandingPageScreen({ navigation, isLoggedIn }: LoginStateProps) {
  const allQueryParams = getLinkQuery(navigation);
  const [share, setShare] = useState<{ title?: string; message?: string; link?: string | null }>(
    {},
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening is one visit
  useEffect(() => {
    // Goes before the event below, which the tracker completes with the visit id it holds at that
    // moment.
    beginVisit(HashtagLandingPageTracker, navigation);
    track(events.hashtagLPEventVisit());
  }, []);

  return (
    <>
      <HashtagDiscoveryHeader
        title={share.title}
        shareMessage={share.message}
        deepLink={share.link}
        onClickBackButton={endSession}
      />
      <HashtagLandingPageContent
        allQueryParams={allQueryParams}
        isLoggedIn={isLoggedIn}
        isShowingKeyword={isAboutKeyword(allQueryParams)}
        onRequestFinished={(message, link, title) => setShare({ title, message, link })}
      />
    </>
  );
}

LandingPageScreen.navigationOptions = { headerShown: false };

export const HashtagLandingPageScreen = wrapScreen(withLoginState()(LandingPageScreen));
