import { useCallback, useEffect, useEffectEvent, useState } from 'react';

/**
 * Keeps an overlay drawn from the moment it opens until it has moved out, which the overlay tells by calling
 * `leave`. Only then is `onGone` called.
 */
export function usePresence(isOpen: boolean, onGone?: () => void) {
  const [stage, setStage] = useState<'unused' | 'present' | 'gone'>('unused');
  if (isOpen && stage !== 'present') setStage('present');

  const tellOwner = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (stage === 'gone') tellOwner();
  }, [stage]);

  const leave = useCallback(() => setStage('gone'), []);
  return { isPresent: stage === 'present', leave };
}
