import type { PropsWithChildren } from 'react';
import { useIsSeen } from './useIsSeen';

/** Draws its children one frame after all around them. */
export const DrawnLater = ({ children }: PropsWithChildren) => (useIsSeen() ? children : null);
