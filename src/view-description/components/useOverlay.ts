import { useState } from 'react';
import type { TrackNode } from '@/platform/viewDescription/types';
import { trackToggle } from './trackToggle';

/** Opens and closes what lies above the page, and reports both. */
export function useOverlay(onTrack: TrackNode | undefined) {
  const [isVisible, setIsVisible] = useState(false);
  return {
    isVisible,
    open() {
      setIsVisible(true);
      trackToggle(onTrack, 'open');
    },
    close() {
      setIsVisible(false);
      trackToggle(onTrack, 'close');
    },
  };
}
