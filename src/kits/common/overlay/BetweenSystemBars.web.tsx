import type { PropsWithChildren } from 'react';

/** A browser keeps its page between the system's bars. */
export const BetweenSystemBars = ({ children }: PropsWithChildren) => children;
