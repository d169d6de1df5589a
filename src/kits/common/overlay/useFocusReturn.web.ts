import { useEffect, useState } from 'react';

/** When a component goes and the focus with it, brings the focus back to where it was before. */
export function useFocusReturn() {
  // Asked while it is drawn for the first time: what it hides has lost the focus soon after.
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      const isLost = document.activeElement === document.body;
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );
}
