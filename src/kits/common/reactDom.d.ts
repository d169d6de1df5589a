declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  export function createPortal(element: ReactNode, target: Element): ReactPortal;
  export function flushSync(update: () => void): void;
}
