import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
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

  // A link in it may lead to another page, which it would cover on an iPhone. On Android it would take a press of the
  // back button there.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => setIsVisible(false)), [navigation]);

  return {
    isVisible,
    open: () => toggle(true),
    close: () => toggle(false),
    /** Closes it without a report. */
    hide: () => setIsVisible(false),
  };
}
