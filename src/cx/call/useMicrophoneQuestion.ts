import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** How long the answer may take to arrive once the app is in front again. */
const ANSWER_DELAY = 1000;

/** Whether the customer is being asked for the microphone, with its setter. */
export function useMicrophoneQuestion() {
  const [isAsking, setIsAsking] = useState(false);

  useEffect(() => {
    if (!isAsking) return undefined;
    // Nobody tells what the customer did in the phone's settings, only that the app is back.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(() => setIsAsking(false), ANSWER_DELAY);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [isAsking]);

  return [isAsking, setIsAsking] as const;
}
