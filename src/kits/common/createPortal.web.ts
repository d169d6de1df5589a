import type { ReactNode } from 'react';
import { createPortal as drawInto } from 'react-dom';

export const createPortal = (element: ReactNode, target?: Element) =>
  target ? drawInto(element, target) : element;
