import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useHardwareBack } from '@/platform/useHardwareBack';
import type { DismissAreaProps } from './DismissArea';
import { useFocusReturn } from './useFocusReturn.web';

/** Listens to the whole page, for a browser stacks what follows the list above any area of its own. */
export function DismissArea({ onDismiss }: DismissAreaProps) {
  const marker = useRef<View>(null);
  useFocusReturn();

  /** Takes the event, so that a press on the list's own button doesn't open it again. */
  const dismissBy = useEffectEvent((event: Event) => {
    event.preventDefault();
    event.stopPropagation();
    onDismiss();
  });
  useHardwareBack(() => {
    onDismiss();
    return true;
  });

  useEffect(() => {
    const list = (marker.current as unknown as Element).parentElement;
    const handleClick = (event: Event) => {
      if (!list?.contains(event.target as Node)) dismissBy(event);
    };
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape') dismissBy(event);
    };
    document.addEventListener('click', handleClick, true);
    document.addEventListener('keydown', handleKey, true);
    return () => {
      document.removeEventListener('click', handleClick, true);
      document.removeEventListener('keydown', handleKey, true);
    };
  }, []);

  return <View ref={marker} />;
}
