import type { Ref, RefObject } from 'react';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import type { FeedTabHandle } from '../components/ExploreFeedList';

/** What the feed gives each of its tabs. */
export interface FeedTabProps {
  ref?: Ref<FeedTabHandle>;
  isLoggedIn: boolean;
  /** The topic to begin with, where the link to the feed names this tab. */
  deeplinkFilter?: string;
  /** Of the button for new posts, which the first tab explains. */
  submissionCoachmarkRef?: RefObject<AppCoachmarkHandle | null>;
}
