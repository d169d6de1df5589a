import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import type { usePageHold as onPhones } from './usePageHold';

export const usePageHold: typeof onPhones = (surface, isDrag) => {
  const latest = useLatest(isDrag);
  useEffect(() => {
    const { current } = surface as RefObject<View & HTMLElement>;
    // By the time of the first move a browser has decided whose touch it is.
    const hold = (event: TouchEvent | MouseEvent) => {
      const { left, top } = current.getBoundingClientRect();
      const { clientX, clientY } = 'changedTouches' in event ? event.changedTouches[0] : event;
      if (latest.current({ locationX: clientX - left, locationY: clientY - top })) {
        event.preventDefault();
      }
    };
    current.addEventListener('touchstart', hold, { passive: false });
    // A mouse would drag a strip around the surface.
    current.addEventListener('mousedown', hold);
    return () => {
      current.removeEventListener('touchstart', hold);
      current.removeEventListener('mousedown', hold);
    };
  }, [surface, latest]);
};
