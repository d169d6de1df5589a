import phoneStorage from '@react-native-async-storage/async-storage';
import { type RefObject, useEffect, useRef } from 'react';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { CoachmarkComposer } from '@/shared/coachmark/CoachmarkComposer';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { EXPLORE_FEED_WATCH_TUTOR } from '../exploreFeedConstants';

/** Until the new posts have come to rest, in milliseconds. */
const PAUSE = 2000;

interface WatchTutorOptions {
  /** Of the button for new posts. Only the feed that has it explains itself. */
  submissionCoachmarkRef?: RefObject<AppCoachmarkHandle | null>;
  isLoggedIn: boolean;
  /** Where the feed goes on: changes with every page that has come. */
  cursor?: string | null;
}

/** Explains the feed once, then the button for new posts. Gives the reference for the hint at the first post. */
export function useWatchTutor({ submissionCoachmarkRef, isLoggedIn, cursor }: WatchTutorOptions) {
  const watchCoachmark = useRef<AppCoachmarkHandle>(null);

  useEffect(() => {
    if (!cursor || !submissionCoachmarkRef) return;
    let timer: ReturnType<typeof setTimeout>;
    const explain = () => {
      const hints = isLoggedIn ? [watchCoachmark, submissionCoachmarkRef] : [watchCoachmark];
      new CoachmarkComposer(hints).show();
      if (isLoggedIn) phoneStorage.setItem(EXPLORE_FEED_WATCH_TUTOR, 'true').catch(() => {});
    };
    let isShown = true;
    featureControlService.getFeature('explore-feed-coachmark-watch').then(
      (feature) => {
        if (isShown && feature?.enabled) timer = setTimeout(explain, PAUSE);
      },
      () => {
        // Without the remote setting nothing is explained.
      },
    );
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [cursor, submissionCoachmarkRef, isLoggedIn]);
  return watchCoachmark;
}
