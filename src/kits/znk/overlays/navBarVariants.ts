export const START_COMPONENT_VARIANTS = { BACK_BUTTON: 'back', CANCEL_BUTTON: 'cancel' } as const;

export const MIDDLE_VIEW_VARIANTS = { BUTTON_VIEW: 'button', TEXT_VIEW: 'text' } as const;

export const startComponentVariants = Object.values(START_COMPONENT_VARIANTS);
export const middleViewVariants = Object.values(MIDDLE_VIEW_VARIANTS);

export type StartComponentVariant = (typeof startComponentVariants)[number];
export type MiddleViewVariant = (typeof middleViewVariants)[number];
