import { useState } from 'react';
import type { TrackNode } from '@/platform/viewDescription/types';
import { trackToggle } from './trackToggle';

/** Opens and closes what lies above the page, and reports both: once, however fast the user taps. */
export function useOverlay(onTrack: TrackNode | undefined) {
  const [isVisible, setIsVisible] = useState(false);
  const toggle = (isShown: boolean) => {
    if (isShown === isVisible) return;
    setIsVisible(isShown);
    trackToggle(onTrack, isShown ? 'open' : 'close');
  };
  return {
    isVisible,
    open: () => toggle(true),
    close: () => toggle(false),
    /** Closes it without a report. */
    hide: () => setIsVisible(false),
  };
}
