import type { ReactNode } from 'react';

/** Phones draw the element where it stands; a browser can draw it into another element of its page. */
export const createPortal = (element: ReactNode, _target?: Element) => element;
