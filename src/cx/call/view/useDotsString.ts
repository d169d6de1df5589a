import { useEffect, useState } from 'react';
import type { CallStatus } from '../useMinimizedCall';

/** One to three full stops that show that something goes on, until the call has ended. */
export function useDotsString({ statusCall }: { statusCall: CallStatus }) {
  const [dots, setDots] = useState('.');
  useEffect(() => {
    if (statusCall === 'END_CALL') return;
    const timer = setInterval(() => setDots((text) => (text.length < 3 ? `${text}.` : '.')), 1000);
    return () => clearInterval(timer);
  }, [statusCall]);
  return { dots };
}
