import phoneStorage from '@react-native-async-storage/async-storage';
import { useEffect, useRef } from 'react';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { EXPLORE_FEED_SKIP_ONBOARDING, EXPLORE_FEED_WATCH_TUTOR } from '../exploreFeedConstants';

const PAUSE = 3000;

/**
 * Explains the topic that leads to the traveller's interests, after the first steps and the hints of the feed. Gives
 * the reference for the hint.
 */
export function useInterestTutor(topicCount: number) {
  const coachmark = useRef<AppCoachmarkHandle>(null);

  useEffect(() => {
    if (topicCount === 0) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isShown = true;
    isDue().then(
      (isWanted) => {
        if (isShown && isWanted) timer = setTimeout(() => coachmark.current?.show(), PAUSE);
      },
      () => {
        // What can't be read explains nothing.
      },
    );
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [topicCount]);
  return coachmark;
}

async function isDue(): Promise<boolean> {
  const [feature, ...steps] = await Promise.all([
    featureControlService.getFeature('explore-feed-coachmark-manage-interest'),
    phoneStorage.getItem(EXPLORE_FEED_SKIP_ONBOARDING),
    phoneStorage.getItem(EXPLORE_FEED_WATCH_TUTOR),
  ]);
  return feature?.enabled === true && steps.every((step) => step === 'true');
}
