import { useRef } from 'react';

/**
 * Knows on Android whether a link led to the page that has come or failed last. The web view asks about each link, but
 * neither about a form nor about its first page.
 */
export function useLinks() {
  /** The link that is being followed. */
  const next = useRef<string>(undefined);
  /** That of the last page, if there was one. */
  const last = useRef<string>(undefined);
  return {
    noteStart(url: string) {
      next.current = url;
    },
    noteEnd(url: string) {
      last.current = next.current === url ? url : undefined;
      // What is sent to the same address from now on is a form of that page.
      if (last.current) next.current = undefined;
    },
    /** Follows the last page's link once more. Answers whether there was one. */
    repeat(): boolean {
      next.current = last.current;
      return last.current !== undefined;
    },
  };
}
