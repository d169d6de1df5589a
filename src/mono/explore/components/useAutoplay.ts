import { useEffect, useState } from 'react';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { FC_EXPLORE_FEED_AUTOPLAY } from '../exploreFeedConstants';

/** How the videos of posts start by themselves. */
export interface Autoplay {
  isOn: boolean;
  /** Each video that is in view has so many milliseconds, one after the other; without it all play at once. */
  turn?: number;
}

const OFF: Autoplay = { isOn: false };

/** Nothing plays by itself until the remote settings are read, or where they can't be. */
export function useAutoplay(): Autoplay {
  const [autoplay, setAutoplay] = useState(OFF);

  useEffect(() => {
    let isShown = true;
    readAutoplay().then(
      (settings) => isShown && setAutoplay(settings),
      () => {
        // It stays switched off.
      },
    );
    return () => {
      isShown = false;
    };
  }, []);
  return autoplay;
}

async function readAutoplay(): Promise<Autoplay> {
  const feature = await featureControlService.getFeature(FC_EXPLORE_FEED_AUTOPLAY);
  if (!feature?.enabled) return OFF;
  const group = feature.properties?.group;
  const inTurn =
    Array.isArray(group) && group.length > 0
      ? await featureControlService.getFeature(group[0])
      : undefined;
  return { isOn: true, turn: inTurn?.enabled ? Number(inTurn.properties?.duration) : undefined };
}
