export const TooltipVariants = { ALERT: 'alert', NEUTRAL: 'neutral' } as const;

/** The side of the bubble on which the arrow sits, and to which it points. */
export const TooltipDirections = { DOWN: 'down', LEFT: 'left', RIGHT: 'right', UP: 'up' } as const;

export const TooltipSizes = { SMALL: 'small', MEDIUM: 'medium' } as const;

type ValueOf<Table> = Table[keyof Table];

export type TooltipVariant = ValueOf<typeof TooltipVariants>;
export type TooltipDirection = ValueOf<typeof TooltipDirections>;
export type TooltipSize = ValueOf<typeof TooltipSizes>;
