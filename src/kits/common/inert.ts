/**
 * The properties of a view that is drawn, but not seen: no key, no finger and no screen reader gets into it.
 * `<View {...(isHidden && inert)}>`
 */
export const inert = { 'aria-hidden': true, inert: true, pointerEvents: 'none' } as const;
