import type { PropsWithChildren } from 'react';

export interface EventFenceProps {
  /** Whether what it holds reacts to keys that press. */
  isSteady: boolean;
}

/** A phone keeps the touches of a window in it. */
export const EventFence = ({ children }: PropsWithChildren<EventFenceProps>) => children;
