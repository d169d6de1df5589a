import { useEffect } from 'react';

/** When a component goes and the focus with it, brings the focus back to where it was before. */
export function useFocusReturn() {
  useEffect(() => {
    const opener = document.activeElement;
    return () => {
      const isLost = document.activeElement === document.body;
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, []);
}
