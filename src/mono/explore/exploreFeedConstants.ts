/** The kinds of tabs, in small letters. */
export const FOR_YOU_TAB = 'for you';
export const TRENDING_TAB = 'trending';
export const LIVE_TAB = 'live';
export const FOLLOWING_TAB = 'following';
/** Opens a link in place of a page. */
export const SWITCH_TAB = 'switch';

/** Hints that are shown once, by the names under which the phone remembers them. */
export const EXPLORE_COACHMARK_WATCH = 'ExploreFeed/Coachmark_Watch';
export const EXPLORE_COACHMARK_FOLLOWING_TAB = 'ExploreFeed/Coachmark_Following_Tab';
export const EXPLORE_COACHMARK_SUBMISSION_BUTTON = 'ExploreFeed/Coachmark_Submission_Button';
export const EXPLORE_COACHMARK_MANAGE_INTEREST = 'ExploreFeed/Coachmark_Manage_Interest';
export const EXPLORE_COACHMARK_INTEREST_BUTTON = 'ExploreFeed/Coachmark_Interest_Button';

/** Kept on the phone as "true", once the choice of interests was offered there. */
export const EXPLORE_FEED_SKIP_ONBOARDING = 'ExploreFeedSkipOnboarding';
/** The same, once somebody who is logged in has seen the hints of the feed. */
export const EXPLORE_FEED_WATCH_TUTOR = 'ExploreFeedWatchTutor';

export const FC_EXPLORE_FEED_AUTOPLAY = 'explore-feed-autoplay';
