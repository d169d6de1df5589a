import type { ReactNode } from 'react';

/** The side of the bubble on which its arrow stands: with TOP the bubble lies below its anchor. */
export const CoachmarkPosition = { TOP: 'top', BOTTOM: 'bottom' } as const;

export type CoachmarkPosition = (typeof CoachmarkPosition)[keyof typeof CoachmarkPosition];

export interface CoachmarkArrowProps {
  /** Where the arrow points, from the left edge of the window. */
  x: number;
  position?: CoachmarkPosition;
}

export type RenderCoachmarkArrow = (arrow: CoachmarkArrowProps) => ReactNode;
