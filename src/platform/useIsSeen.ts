import { useEffect, useState } from 'react';

/** False in the first frame of a component, where what can wait would keep a customer from reading. */
export function useIsSeen(): boolean {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsSeen(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isSeen;
}
