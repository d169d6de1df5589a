import { useEffect, useState } from 'react';

/** False until a component has been seen: what can wait would keep a customer from reading. */
export function useIsSeen(): boolean {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    // The next frame shows the component, and the one after it comes when that has been seen.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setIsSeen(true));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isSeen;
}
